import type { TextKey } from "@/i18n";
import { validatePhoneNumber } from "@/services/text";

/** The fields of the address and the telephone, as the city names them. */
export interface Contact {
  phone: string;
  address_street: string;
  address_nr: string;
  address_apartment_nr: string;
  address_postcode: string;
  address_city: string;
}

/** The text for the name of an error. */
type Words = (error: TextKey<"cards", "errors">) => string;

/** `known` is the number that the city has. It can be changed, but not removed. */
export function contactErrors(contact: Contact, known: string | undefined, words: Words) {
  const { phone, address_street, address_nr, address_postcode, address_city } = contact;
  return {
    phone: Boolean(phone || known) && !validatePhoneNumber(phone) && words("no_phone"),
    address_street: !address_street && words("no_street"),
    address_nr: !address_nr && words("no_house"),
    address_postcode: address_postcode.replace("-", "").length !== 5 && words("no_zip"),
    address_city: !address_city && words("no_city"),
  };
}

export interface Passwords {
  oldPassword: string;
  newPassword: string;
  repeatPassword: string;
}

/** If a field has several errors, the last one says most. */
export function passwordErrors(typed: Passwords, words: Words) {
  const errors: { [field in keyof Passwords]?: string } = {};
  if (!typed.oldPassword) errors.oldPassword = words("no_old_pass");
  if (!typed.newPassword) errors.newPassword = words("no_pass");
  if (!typed.repeatPassword || typed.repeatPassword === typed.oldPassword)
    errors.repeatPassword = words("no_pass_repeat");
  if (typed.newPassword === typed.oldPassword) errors.newPassword = words("bad_pass_repeat1");
  if (typed.newPassword !== typed.repeatPassword) errors.repeatPassword = words("bad_pass");
  return errors;
}
