import type { Form } from "@/ui/form";

interface Address {
  street: string;
  /** Taken from the city's list: what is typed may be no street. */
  chosenStreet: string;
  /** What was typed when streets were looked up last. */
  lookedUp: string;
}

/**
 * What is typed is a street once it is taken from the list: until then the streets like it are looked up. One that
 * stayed as it was needn't be taken again.
 */
export function settleStreet(form: Pick<Form<Address>, "read" | "values" | "set">) {
  const { street } = form.read();
  if (street && street === form.values.chosenStreet) return;
  form.set({ chosenStreet: "", lookedUp: street || form.values.lookedUp });
}
