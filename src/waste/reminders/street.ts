import { settleNumber, splitAddress } from "@/ui/form/street-number";
import type { SubscriptionForm } from "./subscription";

/** Looks up the streets that match what was typed, unless that was chosen from the list already. */
export function lookUpStreet(form: SubscriptionForm) {
  const typed = form.values.street;
  if (typed && typed === form.values.chosenStreet) return;
  settleNumber(form, { street: "street", house: "building_number" });
  form.set({ chosenStreet: "", lookedUp: splitAddress(form.values.street).street || form.values.lookedUp });
}
