import { useState } from "react";
import { Common } from "@/common";
import { api } from "@/services/api";
import { ask } from "@/services/ask";
import { useLang } from "@/services/context";
import { Awaited } from "@/ui/answer/awaited";
import { useForm } from "@/ui/form";
import { Text } from "@/ui/text";
import { Done } from "../done";
import { contactErrors, NOT_SENT } from "./contact-fields";
import { subscribers, useChoices } from "./queries";
import { lookUpStreet } from "./street";
import { emptySubscription } from "./subscription";
import { type Missing, SubscriptionFields } from "./subscription-fields";

/** The form to order a reminder before each pickup. */
export function WastesNotifSubscribe() {
  const { t } = useLang("wastes");
  const choices = useChoices();
  const form = useForm("WastesNotifSubscribe", emptySubscription);
  const [missing, setMissing] = useState<Missing>();
  const thanks = t.text("notif.subscribe_page.subscribed");

  /** What has been chosen, or undefined while something is missing. */
  const read = () => {
    lookUpStreet(form);
    const { building_number: buildingNumber, email, phone } = form.values;
    const { chosenStreet: street, buildingType, rounds, hasAgreed, knowsClause } = form.values;
    const isWrong = form.showErrors({
      street: !street && t.text("notif.errors.missed_street"),
      building_number: !buildingNumber && t.text("notif.errors.missed_building"),
      ...contactErrors({ email, phone }, t),
    });
    const missing =
      buildingType === undefined
        ? "missed_pickup_type"
        : rounds.length === 0
          ? "missed_type"
          : !(hasAgreed && knowsClause) && "missed_agreements";
    if (missing) {
      setMissing({ choice: missing });
      return Common.setAlert({ alert: t.text(`notif.errors.${missing}`) });
    }
    if (isWrong || buildingType === undefined) return;
    return { street, buildingNumber, buildingTypeId: buildingType, scheduleTypeIds: rounds, email, phone };
  };

  const send = async () => {
    const wishes = read();
    if (!wishes) return;
    const { problem } = await ask(
      t,
      api.wastes.subscribeByAddress(wishes),
      NOT_SENT,
      (reply, faults) => !reply || Boolean(subscribers(reply, faults)?.length) || undefined,
    );
    if (problem) {
      form.showErrors(problem.errors);
      Common.setAlert({ alert: translated(problem.alert) });
      return problem;
    }
    form.end(thanks);
  };

  /** The city refuses in Polish. The most frequent refusal has a translation. */
  const translated = (refusal = "") => {
    const polish = t.text("notif.errors.address_out_of_service", "wastes", "pl");
    return refusal.toLowerCase() === polish.toLowerCase()
      ? t.text("notif.errors.address_out_of_service")
      : refusal.replaceAll("\n", ". ");
  };

  if (form.hasEnded)
    return (
      <Done back={t.text("notif.subscribe_page.return")}>
        <Text kind="entry">{thanks}</Text>
      </Done>
    );
  return (
    <Awaited answer={choices}>
      {([types, rounds]) => (
        <SubscriptionFields {...{ form, types, rounds, missing }} onSend={() => form.send(send)} />
      )}
    </Awaited>
  );
}
