import { toggled } from "@/services/values";
import { CheckboxRow } from "@/ui/form/checkbox-row";
import { StepPage } from "@/ui/form/step-page";
import { InterestRows } from "../interest-rows";
import { lacksConsent } from "./checks";
import type { PersonDraft } from "./drafts";
import { useAdult, useFlow, useTexts } from "./flow";
import { consentStyle, PersonTitle, Section } from "./page";

export function InterestsPage() {
  const { next } = useFlow();
  const { person, change } = useAdult();
  const { text, sayError } = useTexts();
  const submitInterests = () => (lacksConsent(person) ? sayError("REGISTRATION_AGREEMENTS_ERROR") : next());
  return (
    <StepPage onNext={submitInterests}>
      <PersonTitle step={4} />
      <Section text={text("interests")} />
      <InterestFields person={person} change={change} consent={text("agreement_interests")} />
    </StepPage>
  );
}

type Interested = Pick<PersonDraft, "interests" | "interestsAgreement">;

interface Props {
  person: Interested;
  change: (changes: Partial<Interested>) => void;
  consent: string;
}

/** The interests of a person, and the consent to news about them. */
export function InterestFields({ person, change, consent }: Props) {
  const { interests, interestsAgreement } = person;
  return (
    <>
      <InterestRows
        isChosen={(id) => interests.includes(id)}
        onToggle={(id) => change({ interests: toggled(interests, id) })}
      />
      <CheckboxRow
        style={{ marginTop: 24 }}
        text={consent.toUpperCase()}
        textStyle={consentStyle}
        getValue={() => interestsAgreement}
        onPress={() => change({ interestsAgreement: !interestsAgreement })}
      />
    </>
  );
}
