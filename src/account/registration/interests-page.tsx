import { StyleSheet } from "react-native";
import { Common } from "@/common";
import { useCurrentTheme } from "@/services/context";
import { CheckboxRow } from "@/ui/checkbox-row";
import { CachedSvgImage } from "@/ui/icon";
import { SwitchRow } from "@/ui/switch-row";
import { lacksConsent } from "./checks";
import type { PersonDraft } from "./drafts";
import { useAdult, useFlow, useTexts } from "./flow";
import { NextButton, Page, PersonTitle, Section, useConsentStyle } from "./page";

export function InterestsPage() {
  const { action, next, sayError } = useFlow();
  const { person, change } = useAdult();
  const { text } = useTexts();
  const submitInterests = action(() =>
    lacksConsent(person) ? sayError("REGISTRATION_AGREEMENTS_ERROR") : next(),
  );
  return (
    <Page>
      <PersonTitle step={4} />
      <Section text={text("interests")} />
      <InterestFields person={person} change={change} consent={text("agreement_interests")} />
      <NextButton onPress={submitInterests} />
    </Page>
  );
}

type Interested = Pick<PersonDraft, "interests" | "interestsAgreement">;

interface Props {
  person: Interested;
  change: (changes: Partial<Interested>) => void;
  /** What the person agrees to. */
  consent: string;
}

/** What somebody is interested in, and whether the city may write about it. */
export function InterestFields({ person, change, consent }: Props) {
  const { t } = useTexts();
  const { buttonColors } = useCurrentTheme().themeStyles;
  const consentStyle = useConsentStyle();
  const { interests, interestsAgreement } = person;
  const all = Common.getInterests();
  const toggle = (id: string) =>
    change({
      interests: interests.includes(id) ? interests.filter((one) => one !== id) : [...interests, id],
    });
  return (
    <>
      {all.map(([id, , , picture], index) => (
        <SwitchRow
          key={id}
          text={t.text(`interests.${id}`)}
          icon={<CachedSvgImage pngSource={picture} style={styles.icon} tintColor={buttonColors.icons} />}
          mode={index === 0 ? "up" : index === all.length - 1 ? "down" : "middle"}
          checked={interests.includes(id)}
          onChange={() => toggle(id)}
        />
      ))}
      <CheckboxRow
        style={styles.consent}
        text={consent.toUpperCase()}
        textStyle={consentStyle}
        getValue={() => interestsAgreement}
        onPress={() => change({ interestsAgreement: !interestsAgreement })}
      />
    </>
  );
}

const styles = StyleSheet.create({
  icon: { width: 26, height: 26 },
  consent: { marginTop: 24 },
});
