import { useLang } from "@/services/context";
import { isInterrupted } from "@/ui/screen/in-front";
import { TextField } from "@/ui/text-field";
import { Streets } from "../streets";
import { lookUpStreet } from "./street";
import type { SubscriptionForm } from "./subscription";

export function StreetField({ form }: { form: SubscriptionForm }) {
  const { t } = useLang("wastes");
  const { lookedUp, chosenStreet } = form.values;
  /** Empties the field for the choice, unless the user has typed on meanwhile. */
  const empty = () => {
    if (form.values.street === lookedUp) form.set({ street: "" });
  };
  const choose = (street: string) => form.set({ street, chosenStreet: street, lookedUp: "" });
  const leave = () => {
    if (isInterrupted()) return;
    lookUpStreet(form);
    if (!form.values.street) form.showErrors({ street: t.text("notif.errors.missed_street") });
  };
  return (
    <>
      <TextField
        {...form.field("street")}
        textContentType="fullStreetAddress"
        placeholder={`${t.text("notif.subscribe_page.street")} *`}
        icon="common/street"
        onBlur={leave}
      />
      {lookedUp !== "" && !chosenStreet && (
        <Streets key={lookedUp} service="reminders" typed={lookedUp} onFound={empty} onChoose={choose} />
      )}
    </>
  );
}
