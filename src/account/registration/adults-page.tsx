import { addNbspToStr } from "@/services/text";
import { CheckboxRow } from "@/ui/checkbox-row";
import { Counter } from "./counter";
import { useFlow, useTexts } from "./flow";
import { Hint, NextButton, Page, Title, useConsentStyle } from "./page";

const MOST_ADULTS = 10;

/** How many adults there are beside the one who registers. */
export function AdultsPage() {
  const { state, change, next, sayError } = useFlow();
  const { text } = useTexts();
  const consentStyle = useConsentStyle();
  const { adults, agrees } = state;
  const { entitled, informed } = agrees;
  const submitFamilyAdults = () =>
    entitled && informed ? next() : sayError("REGISTRATION_AGREEMENTS_ERROR");
  return (
    <Page footer={<NextButton onPress={submitFamilyAdults} />}>
      <Title text={text("family")} />
      <Counter
        text={text("select_adults_count")}
        portraits={["account/man", "account/woman"]}
        count={adults - 1}
        onMinus={() => change({ adults: Math.max(1, adults - 1) })}
        onPlus={() => change({ adults: Math.min(MOST_ADULTS, adults + 1) })}
      />
      <Hint text={addNbspToStr(text("hint_additional_adults"))} />
      <CheckboxRow
        style={{ marginTop: 14 }}
        text={addNbspToStr(text("agreement_3"))}
        textStyle={consentStyle}
        getValue={() => entitled}
        onPress={() => change({ agrees: { ...agrees, entitled: !entitled } })}
      />
      <CheckboxRow
        text={addNbspToStr(text("agreement_4"))}
        textStyle={consentStyle}
        getValue={() => informed}
        onPress={() => change({ agrees: { ...agrees, informed: !informed } })}
      />
    </Page>
  );
}
