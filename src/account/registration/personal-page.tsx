import { CheckboxRow } from "@/ui/form/checkbox-row";
import { StepPage } from "@/ui/form/step-page";
import { Private } from "@/ui/private";
import { TextField } from "@/ui/text-field";
import { personalErrors } from "./checks";
import { useAdult, useFlow, useTexts } from "./flow";
import { consentStyle, Hint, PersonTitle, Section } from "./page";
import { useCheck } from "./use-check";

export function PersonalPage() {
  const { form, next } = useFlow();
  const { person, isFirst, earlier } = useAdult();
  const { text, error } = useTexts();
  const { isFree, isChecking } = useCheck(person);
  const { is_foreigner } = person.values;

  const submitPersonalInfo = async () => {
    const entered = person.values;
    if (person.showErrors(personalErrors(entered, earlier, error))) return;
    if (is_foreigner || (await isFree({ pesel: entered.pesel }, "REGISTRATION_PESEL"))) next();
  };

  const toggleForeigner = () => {
    // The error was about the other kind of number.
    person.clearErrors("pesel");
    person.set({ is_foreigner: !is_foreigner });
  };

  const icon = "common/person";
  return (
    <StepPage onNext={submitPersonalInfo} isBusy={isChecking}>
      <PersonTitle step={1} />
      {isFirst && (
        <Hint text={text(form.values.typeSelected === "family" ? "personal_hint_family" : "personal_hint")} />
      )}
      <Section text={text("personal")} />
      <TextField
        {...person.field("name")}
        textContentType={isFirst ? "givenName" : "none"}
        placeholder={`${text("name")} *`}
        icon={icon}
      />
      <TextField
        {...person.field("lastname")}
        textContentType={isFirst ? "familyName" : "none"}
        placeholder={`${text("lastname")} *`}
        icon={icon}
      />
      <TextField
        {...person.field("pesel")}
        placeholder={`${text(is_foreigner ? "docnum" : "pesel")} *`}
        keyboardType={is_foreigner ? "default" : "number-pad"}
        icon={icon}
      />
      <Private>
        <CheckboxRow
          text={text(isFirst ? "is_foreigner" : "is_foreigner_3rd")}
          textStyle={consentStyle}
          getValue={() => is_foreigner}
          onPress={toggleForeigner}
        />
      </Private>
    </StepPage>
  );
}
