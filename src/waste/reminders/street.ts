import { settleNumber } from "@/ui/form/street-number";
import type { SubscriptionForm } from "./subscription";

/**
 * What is typed is a street once it is taken from the list: until then the streets like it are looked up. One that
 * stayed as it was needn't be taken again.
 */
export function settleStreet(form: SubscriptionForm) {
  const typed = form.read().street;
  if (typed && typed === form.values.chosenStreet) return;
  settleNumber(form.fields, { street: "street", house: "building_number" });
  form.set({ chosenStreet: "", lookedUp: form.read().street || form.values.lookedUp });
}
