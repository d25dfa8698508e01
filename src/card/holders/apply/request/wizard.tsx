import { StyleSheet, View } from "react-native";
import { translateDefault } from "@/i18n";
import { answers } from "@/services/answers";
import { useCurrentTheme, useLang, useProfile } from "@/services/context";
import type { PersonRecord } from "@/services/session";
import type { Id } from "@/services/values";
import { Awaited } from "@/ui/answer/awaited";
import { AppButton } from "@/ui/button/app-button";
import { useForm } from "@/ui/form";
import { RestingForm } from "@/ui/form/resting-form";
import { ThanksPage } from "@/ui/form/thanks-page";
import { useDelivery } from "@/ui/form/use-delivery";
import { Text } from "@/ui/text";
import { withRequest } from "../../family/card";
import { forgetMember, useChangeMember } from "../../family/queries";
import { emptyApplication } from "./application";
import { CollectionStep } from "./collection-step";
import { PhotoStep } from "./photo-step";
import { ProgrammesStep } from "./programmes-step";
import { useApplicant, usePickupPoints } from "./queries";
import { findApplication } from "./sending";

interface Props {
  person: PersonRecord;
  isRenewal: boolean;
  onLeave: () => void;
}

/** Applies for the signed-in person, or for a `member` of the household. */
export function Applicant({ member, ...props }: Props & { member?: Id }) {
  const applicant = useApplicant(member, props.person);
  return <Awaited answer={applicant}>{(person) => <Wizard {...props} person={person} />}</Awaited>;
}

const steps = { programmes: ProgrammesStep, collection: CollectionStep, photo: PhotoStep };

function Wizard({ person, isRenewal, onLeave }: Props) {
  const { t } = useLang("cards");
  const { reloadProfile } = useProfile();
  const changeMember = useChangeMember();
  const form = useForm(`CardSubmitRequest ${person.person_id}`, emptyApplication);
  // Loads the pickup points ahead.
  usePickupPoints(person.person_id, { isQuiet: true });

  const onDone = () => {
    answers.invalidateQueries({ queryKey: ["card applicant"] });
    // Shows the request at once: on a bad connection the resident would otherwise be offered to apply again.
    if (person.person_id) {
      changeMember(person.person_id, withRequest);
      forgetMember(person.person_id);
    }
    reloadProfile();
    form.end(t.text("request_sent"));
  };
  const deliver = useDelivery(form, { find: findApplication(t, person), onDone });

  if (form.hasEnded) return <Submitted isRenewal={isRenewal} onLeave={onLeave} />;
  const Step = steps[form.step];
  return (
    <RestingForm form={form}>
      <Step {...{ person, form, deliver }} />
    </RestingForm>
  );
}

function Submitted({ isRenewal, onLeave }: Pick<Props, "isRenewal" | "onLeave">) {
  const { t, lang } = useLang("cards");
  const { shapes } = useCurrentTheme().themeStyles;
  return (
    <ThanksPage
      title={t.text("thankyou")}
      text={t.text("request_sent")}
      button={<AppButton text="OK" onPress={onLeave} />}
      onBack={onLeave}
    >
      {isRenewal && (
        <View style={[styles.warning, { borderColor: shapes.lightSemitransparentBorder }]}>
          <Text kind="strong" colour="red">
            {t.text("warning")}
          </Text>
          <Text kind="body">{t.text("warning_pickup")}</Text>
        </View>
      )}
      {/* The Polish name of the page, for the staff at the city's office. */}
      {lang.title !== "pl" && (
        <Text kind="small" style={styles.polish}>
          {translateDefault("request_sent", "cards")}
        </Text>
      )}
    </ThanksPage>
  );
}

const styles = StyleSheet.create({
  warning: { gap: 6, padding: 14, borderWidth: 1, borderRadius: 12 },
  polish: { textAlign: "center" },
});
