import { addNbspToStr } from "@/services/text";
import { CheckboxRow } from "@/ui/form/checkbox-row";
import { StepPage } from "@/ui/form/step-page";
import { Counter } from "./counter";
import { MOST_ADULTS } from "./drafts";
import { useFlow, useTexts } from "./flow";
import { consentStyle, Hint, Title } from "./page";

/** How many adults there are besides the first one, who registers. */
export function AdultsPage() {
  const { form, next } = useFlow();
  const { text, sayError } = useTexts();
  const { adults, agrees } = form.values;
  const { entitled, informed } = agrees;
  const submitFamilyAdults = () =>
    entitled && informed ? next() : sayError("REGISTRATION_AGREEMENTS_ERROR");
  return (
    <StepPage onNext={submitFamilyAdults}>
      <Title text={text("family")} />
      <Counter
        text={text("select_adults_count")}
        portraits={["account/man", "account/woman"]}
        count={adults - 1}
        onMinus={() => form.set({ adults: Math.max(1, adults - 1) })}
        onPlus={() => form.set({ adults: Math.min(MOST_ADULTS, adults + 1) })}
      />
      <Hint text={addNbspToStr(text("hint_additional_adults"))} />
      <CheckboxRow
        style={{ marginTop: 14 }}
        text={addNbspToStr(text("agreement_3"))}
        textStyle={consentStyle}
        getValue={() => entitled}
        onPress={() => form.set({ agrees: { ...agrees, entitled: !entitled } })}
      />
      <CheckboxRow
        text={addNbspToStr(text("agreement_4"))}
        textStyle={consentStyle}
        getValue={() => informed}
        onPress={() => form.set({ agrees: { ...agrees, informed: !informed } })}
      />
    </StepPage>
  );
}
