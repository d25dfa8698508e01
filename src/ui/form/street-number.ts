import type { FormFields } from "./form-fields";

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
export function settleNumber<Name extends string>(
  fields: FormFields<Name>,
  names: { street: Name; house: Name; apartment?: Name },
) {
  const typed = fields.read();
  const address = typed[names.street].trim();
  const { street, house, apartment } = splitAddress(address);
  const isTypedBack = settled.get(fields) === address && fields.isTyped(names.street);
  if (street === address || isTypedBack) return;
  settled.set(fields, address);
  const found: { [name in Name]?: string } = {};
  found[names.street] = street;
  const isOtherHouse = Boolean(house && typed[names.house]) && typed[names.house].trim() !== house;
  if (house) found[names.house] = house;
  if (names.apartment && (apartment || isOtherHouse)) found[names.apartment] = apartment;
  fields.write(found);
}
