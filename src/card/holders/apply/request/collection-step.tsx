import { StyleSheet } from "react-native";
import type { AlertKey, TextKey } from "@/i18n";
import { useLang } from "@/services/context";
import { isSameId, toggled } from "@/services/values";
import { Awaited } from "@/ui/answer/awaited";
import { StepPage } from "@/ui/form/step-page";
import { StepProgress } from "@/ui/form/step-progress";
import { useScreen } from "@/ui/screen/use-screen";
import { Text } from "@/ui/text";
import type { Reason, StepProps } from "./application";
import { explanation } from "./explanations";
import { PointChooser } from "./point-chooser";
import { ChoiceRow } from "./programmes-step";
import { usePickupPoints } from "./queries";

const reasonRows: readonly (readonly [Reason, TextKey<"cards">, ("pit" | "children_citizen")?])[] = [
  ["taxes", "tax_payer", "pit"],
  ["dormitory", "is_citizen", "children_citizen"],
  ["registered", "is_citizen1"],
];

/** What entitles the applicant to the card, and where to collect it. */
export function CollectionStep({ person, form }: StepProps) {
  const { t } = useLang("cards");
  const { navigation, setAlert } = useScreen();
  const points = usePickupPoints(person.person_id);
  const { reasons, point } = form.values;
  const chosen = points.data?.find(({ id }) => isSameId(id, point));

  const sayError = (error: AlertKey & `${string}_ERROR`) =>
    setAlert({
      alertTitle: t.text(`${error}_TITLE` as AlertKey, "alerts"),
      alert: t.text(error, "alerts"),
    });
  const goOn = () => {
    if (!chosen) sayError("CARDS_SUBMIT_REQUEST_POINT_ERROR");
    else if (reasons.length === 0) sayError("CARDS_SUBMIT_REQUEST_REASON_ERROR");
    else form.go("photo");
  };

  return (
    <StepPage onNext={points.data && goOn}>
      <Awaited answer={points}>
        {(entries) => (
          <>
            <StepProgress current={2} max={3} />
            <Text kind="title" style={styles.title}>
              {t.text("submit_request1")}
            </Text>
            <Text kind="strong" style={styles.reason}>{`${t.text("request_reason")}:`}</Text>
            {reasonRows.map(([reason, text, name]) => {
              const more = name && explanation(name, { title: t.text("card_request"), isPlain: true });
              return (
                <ChoiceRow
                  key={reason}
                  text={t.text(text)}
                  isChosen={reasons.includes(reason)}
                  onPress={() => form.set({ reasons: toggled(reasons, reason) })}
                  onRead={more && (() => navigation?.navigate("TextReader", more))}
                />
              );
            })}
            <Text kind="strong" style={styles.point}>{`${t.text("select_point")}:`}</Text>
            <PointChooser points={entries} chosen={chosen} onChoose={(id) => form.set({ point: id })} />
          </>
        )}
      </Awaited>
    </StepPage>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 16, textAlign: "center" },
  reason: { marginTop: 20, marginBottom: 14 },
  point: { marginTop: 16 },
});
