import type { FormFields, TextsOf } from "./form-fields";

/** The parts of "Brzoskwiniowa 12/3, Morvik". A name that begins with a number, as "3 Maja", stays as it is. */
export function splitAddress(typed: string) {
  const [line = ""] = typed.split(/[,\n]/);
  const [, street = line, house = "", apartment = ""] =
    /^(.*?\D)\s(\d{1,3}(?:\s?[a-z])?)(?:\s?(?:\/|m\.?)\s?(\d+[a-z]?))?$/i.exec(line.trim()) ?? [];
  return { street: street.trim(), house, apartment };
}

/** The address in each form that was taken apart last. */
const settled = new WeakMap<object, string>();

/**
 * For a street, the phone fills in a whole address, which no list of streets contains. This moves the numbers to their own
 * fields, where they replace those of an earlier address. If the user types them back, they belong to the street's name,
 * as in "Osiedle 3".
 */
export function settleNumber<Values extends object>(
  fields: FormFields<Values>,
  names: { [part in "street" | "house"]: TextsOf<Values> } & { apartment?: TextsOf<Values> },
) {
  const typed = fields.values as { [name in string]?: string };
  const address = typed[names.street] ?? "";
  const { street, house, apartment } = splitAddress(address);
  const isTypedBack = settled.get(fields) === address && fields.isTyped(names.street);
  if (street === address || isTypedBack) return;
  settled.set(fields, address);
  const isOtherHouse = Boolean(house && typed[names.house]) && typed[names.house] !== house;
  fields.set({
    [names.street]: street,
    ...(house && { [names.house]: house }),
    ...(names.apartment && (apartment || isOtherHouse) && { [names.apartment]: apartment }),
  } as Partial<Values>);
}
