import { StyleSheet } from "react-native";
import type { TextKey } from "@/i18n";
import { staticText } from "@/services/agreements";
import { useLang } from "@/services/context";
import { CheckboxRow } from "@/ui/form/checkbox-row";
import { StepPage } from "@/ui/form/step-page";
import { StepProgress } from "@/ui/form/step-progress";
import { useScreen } from "@/ui/screen/use-screen";
import { Text } from "@/ui/text";
import { type Programme, programmesFor, type StepProps, withProgramme } from "./application";
import { explanation } from "./explanations";

const names: Record<Programme, TextKey<"cards">> = {
  senior: "senior_plus",
  family: "morvik_family",
  ticket: "card_as_jtr",
  childrensTravel: "free_transport_children",
  familysTravel: "free_transport",
};

const explained = { senior: "senior_plus", family: "family_card", ticket: "jtr_ticket" } as const;

export function ProgrammesStep({ person, form }: StepProps) {
  const { t } = useLang("cards");
  const { navigation } = useScreen();
  const { programmes } = form.values;

  const reading = (programme: Programme) => {
    if (programme === "childrensTravel") return;
    if (programme === "familysTravel") {
      const text = { ...staticText("card_submit_request_buses"), title: t.text("morvik_family1") };
      return () => navigation?.navigate("FormattedAgreements", text);
    }
    const text = explanation(explained[programme]);
    return text && (() => navigation?.navigate("TextReader", text));
  };

  return (
    <StepPage onNext={() => form.go("collection")}>
      <StepProgress current={1} max={3} />
      <Text kind="title" style={styles.title}>
        {t.text("submit_request2")}
      </Text>
      <Text kind="body" style={styles.hint}>
        {t.text("submit_request_hint")}
      </Text>
      {programmesFor(person).map((programme) => (
        <ChoiceRow
          key={programme}
          text={t.text(names[programme])}
          isChosen={programmes.includes(programme)}
          onPress={() => form.set({ programmes: withProgramme(programmes, programme) })}
          onRead={reading(programme)}
        />
      ))}
    </StepPage>
  );
}

interface ChoiceProps {
  text: string;
  isChosen: boolean;
  onPress: () => void;
  /** Opens more information about the programme. */
  onRead?: () => void;
}

export function ChoiceRow({ text, isChosen, onPress, onRead }: ChoiceProps) {
  return (
    <CheckboxRow
      text={text}
      textStyle={styles.choice}
      style={styles.row}
      getValue={() => isChosen}
      onPress={onPress}
      infoAction={onRead}
    />
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 16, textAlign: "center" },
  hint: { marginTop: 8, marginBottom: 20, textAlign: "center" },
  row: { marginBottom: 16 },
  choice: { marginTop: 2, fontSize: 16, lineHeight: 22 },
});
