import { toggled } from "@/services/values";
import { CheckboxRow } from "@/ui/form/checkbox-row";
import type { FormFields } from "@/ui/form/form-fields";
import { StepPage } from "@/ui/form/step-page";
import { InterestRows } from "../interest-rows";
import { lacksConsent } from "./checks";
import type { PersonDraft } from "./drafts";
import { useAdult, useFlow, useTexts } from "./flow";
import { consentStyle, PersonTitle, Section } from "./page";

export function InterestsPage() {
  const { next } = useFlow();
  const { person } = useAdult();
  const { text, sayError } = useTexts();
  const submitInterests = () =>
    lacksConsent(person.values) ? sayError("REGISTRATION_INTERESTS_ERROR") : next();
  return (
    <StepPage onNext={submitInterests}>
      <PersonTitle step={4} />
      <Section text={text("interests")} />
      <InterestFields person={person} consent={text("agreement_interests")} />
    </StepPage>
  );
}

type Interested = Pick<PersonDraft, "interests" | "interestsAgreement">;

interface Props {
  person: Pick<FormFields<Interested>, "values" | "set">;
  consent: string;
}

/** The interests of a person, and the consent to news about them. */
export function InterestFields({ person, consent }: Props) {
  const { interests, interestsAgreement } = person.values;
  return (
    <>
      <InterestRows
        isChosen={(id) => interests.includes(id)}
        onToggle={(id) => person.set({ interests: toggled(interests, id) })}
      />
      <CheckboxRow
        style={{ marginTop: 24 }}
        text={consent.toUpperCase()}
        textStyle={consentStyle}
        getValue={() => interestsAgreement}
        onPress={() => person.set({ interestsAgreement: !interestsAgreement })}
      />
    </>
  );
}
