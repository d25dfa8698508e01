import { Common } from "@/common";

/** The fields of the address and the telephone, as the city names them. */
export interface Contact {
  phone: string;
  address_street: string;
  address_nr: string;
  address_apartment_nr: string;
  address_postcode: string;
  address_city: string;
}

/** What is wrong with the address or the telephone, as keys of the texts that say so. */
export function contactErrors(contact: Contact): { [field in keyof Contact]?: string } {
  const postcode = contact.address_postcode.replace("-", "");
  return {
    ...(contact.phone && !Common.tools.validatePhoneNumber(contact.phone) && { phone: "no_phone" }),
    ...(!contact.address_street && { address_street: "no_street" }),
    ...(!contact.address_nr && { address_nr: "no_house" }),
    ...(postcode.length !== 5 && { address_postcode: "no_zip" }),
    ...(!contact.address_city && { address_city: "no_city" }),
  };
}

export interface Passwords {
  old: string;
  new: string;
  repeat: string;
}

/** What is wrong with the three passwords; of several errors in one field the last is the most telling. */
export function passwordErrors(typed: Passwords): { [field in keyof Passwords]?: string } {
  const errors: { [field in keyof Passwords]?: string } = {};
  if (!typed.old) errors.old = "no_old_pass";
  if (!typed.new) errors.new = "no_pass";
  if (!typed.repeat || typed.repeat === typed.old) errors.repeat = "no_pass_repeat";
  if (typed.new === typed.old) errors.new = "bad_pass_repeat1";
  if (typed.new !== typed.repeat) errors.repeat = "bad_pass";
  return errors;
}
