import { splitAddress } from "../street-number";
import type { SubscriptionForm } from "./subscription";

/**
 * What is typed is a street once it is taken from the list: until then the streets like it are looked up. One that
 * stayed as it was needn't be taken again.
 */
export function settleStreet(form: SubscriptionForm) {
  const typed = form.read();
  if (typed.street && typed.street === form.values.chosenStreet) return;
  const { street, house } = splitAddress(typed.street);
  if (street !== typed.street) form.fields.write({ street, building_number: typed.building_number || house });
  form.set({ chosenStreet: "", lookedUp: street || form.values.lookedUp });
}
