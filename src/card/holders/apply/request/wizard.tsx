import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { translateDefault } from "@/i18n";
import { answers } from "@/services/answers";
import { useCurrentTheme, useLang, useProfile } from "@/services/context";
import type { PersonRecord } from "@/services/session";
import { type Id, isSameId } from "@/services/values";
import { Awaited } from "@/ui/awaited";
import { type Form, useForm } from "@/ui/form";
import { tellElsewhere } from "@/ui/screen/tell-elsewhere";
import { useBack, useScreen } from "@/ui/screen/use-screen";
import { Text } from "@/ui/text";
import { withRequest } from "../../family/card";
import { showRequest } from "../../family/queries";
import { Thanks } from "../thanks";
import { type Application, untouched } from "./application";
import { CollectionStep } from "./collection-step";
import { PhotoStep } from "./photo-step";
import { ProgrammesStep } from "./programmes-step";
import { useApplicant, usePickupPoints } from "./queries";

interface Props {
  person: PersonRecord;
  isRenewal: boolean;
  onLeave: () => void;
}

/** The signed-in person, or a `member` of the household. */
export function Applicant({ member, ...props }: Props & { member?: Id }) {
  const applicant = useApplicant(member, props.person);
  return <Awaited answer={applicant}>{(person) => <Wizard {...props} person={person} />}</Awaited>;
}

const before = { programmes: undefined, collection: "programmes", photo: "collection" } as const;

/** What each step gets from the wizard. */
export interface StepProps {
  person: PersonRecord;
  form: Form<Application>;
  goTo: (step: Application["step"]) => void;
}

function Wizard({ person, isRenewal, onLeave }: Props) {
  const { t } = useLang("cards");
  const { navigation } = useScreen();
  const { profile, setProfile, reloadProfile } = useProfile();
  const form = useForm(`CardSubmitRequest ${person.person_id}`, untouched);
  const [isDone, setDone] = useState(false);
  const { step } = form.values;
  // On their way while the person chooses.
  usePickupPoints(person.person_id, { isQuiet: true });

  const goTo = (next: Application["step"]) => form.set({ step: next });
  useBack(() => {
    const earlier = before[step];
    if (earlier && !form.isSending) goTo(earlier);
    else onLeave();
  });

  const finish = () => {
    form.end();
    answers.invalidateQueries({ queryKey: ["card applicant"] });
    // On a bad connection she would else be asked to apply once more.
    if (person.person_id) showRequest(person.person_id);
    if (profile && isSameId(profile.person_id, person.person_id))
      setProfile({ ...profile, ...withRequest(profile) });
    reloadProfile();
    setDone(true);
    tellElsewhere(navigation, t.text("request_sent"));
  };

  if (isDone) return <Submitted isRenewal={isRenewal} onLeave={onLeave} />;
  const props = { person, form, goTo };
  switch (step) {
    case "programmes":
      return <ProgrammesStep {...props} />;
    case "collection":
      return <CollectionStep {...props} />;
    case "photo":
      return <PhotoStep {...props} onDone={finish} />;
  }
}

function Submitted({ isRenewal, onLeave }: Pick<Props, "isRenewal" | "onLeave">) {
  const { t, lang } = useLang("cards");
  const { shapes } = useCurrentTheme().themeStyles;
  return (
    <Thanks text={t.text("request_sent")} onOk={onLeave}>
      {isRenewal && (
        <View style={[styles.warning, { borderColor: shapes.lightSemitransparentBorder }]}>
          <Text kind="strong" colour="red">
            {t.text("warning")}
          </Text>
          <Text kind="body">{t.text("warning_pickup")}</Text>
        </View>
      )}
      {/* For whoever shows the page at the office. */}
      {lang.title !== "pl" && (
        <Text kind="small" style={styles.polish}>
          {translateDefault("request_sent", "cards")}
        </Text>
      )}
    </Thanks>
  );
}

const styles = StyleSheet.create({
  warning: { gap: 6, padding: 14, borderWidth: 1, borderRadius: 12 },
  polish: { textAlign: "center" },
});
