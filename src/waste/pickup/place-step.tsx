import { DateTime } from "luxon";
import { Common } from "@/common";
import { hasConsented } from "@/services/consents";
import { useLang } from "@/services/context";
import { useIsSignedIn } from "@/services/session";
import { ConsentRow } from "@/ui/form/consent-row";
import { useConsents } from "@/ui/form/use-consents";
import { useScreen } from "@/ui/screen/use-screen";
import { Text } from "@/ui/text";
import { TextField } from "@/ui/text-field";
import { dayError } from "./day";
import { BULKY, type PickupForm } from "./pickup";
import { order } from "./sending";
import { hasErrors, StepFrame } from "./step-frame";

/** The consent to give the data to the waste service, by its place among the city's. */
const CLAUSE = { folder: "assistant", position: 1 } as const;
const SHORTEST_TEXT = 10;

/** Where the waste will stand, and the last step, which sends the order. */
export function PlaceStep({ form }: { form: PickupForm }) {
  const { t } = useLang("wastes");
  const { navigation } = useScreen();
  const isSignedIn = useIsSignedIn();
  const { data } = useConsents();
  const consents = isSignedIn ? data : undefined;
  const hasConsentedBefore = hasConsented(consents, CLAUSE.folder, CLAUSE.position);
  const { hasAgreed } = form.values;

  const isComplete = () => {
    const isKnown = hasConsentedBefore || hasAgreed;
    if (!isKnown) Common.setAlert({ alert: t.text("WASTES_FORM_ACCEPT_AGREEMENT", "alerts") });
    if (hasErrors(form, "place", "remarks")) return false;
    const { place, remarks } = form.values;
    const errorIn = (text: string, none: string, short: string) =>
      text ? text.length < SHORTEST_TEXT && short : none;
    const { text } = t;
    const isWrong = form.showErrors({
      place: errorIn(place, text("submit.errors.no_place"), text("submit.errors.short_place")),
      remarks: errorIn(remarks, text("submit.errors.no_notes"), text("submit.errors.short_notes")),
    });
    return isKnown && !isWrong;
  };
  /** If the form was left for some days, the chosen day may be over: then the user is led back to it. */
  const isDayOver = () => {
    const { kind, isSmallHouse, day } = form.values;
    const error = kind === BULKY && isSmallHouse && day && dayError(day, DateTime.now());
    if (!error) return false;
    form.set({ day: undefined });
    form.go("day");
    Common.setAlert({ alert: t.text(error, "alerts") });
    return true;
  };
  const send = async () => {
    if (isComplete() && !isDayOver()) return order(t, form, !hasConsentedBefore);
  };
  return (
    <StepFrame form={form} next="submit" onNext={() => form.send(send)}>
      <Text kind="heading">{t.text("submit.place")}</Text>
      <TextField
        {...form.field("place")}
        placeholder={t.text("submit.place_hint")}
        name={`${t.text("submit.place")}: ${t.text("submit.place_hint")}`}
        multiline
        multilineHeight={100}
      />
      <Text kind="heading">{t.text("submit.notes")}</Text>
      <TextField
        {...form.field("remarks")}
        placeholder={t.text("submit.notes_hint")}
        name={`${t.text("submit.notes")}: ${t.text("submit.notes_hint")}`}
        multiline
        multilineHeight={100}
      />
      <ConsentRow
        {...CLAUSE}
        text={t.text("submit.agreement_brief")}
        consents={consents}
        ticked={hasAgreed}
        navigation={navigation}
        onChange={(ticked) => form.set({ hasAgreed: ticked })}
      />
    </StepFrame>
  );
}
