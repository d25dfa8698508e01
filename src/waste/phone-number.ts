import { preparePhoneNumber } from "@/services/text";

/** A number of the country's network, as the waste services take it: nothing but its nine digits. */
export const isPhoneNumber = (text: string) => /^\d{9}$/.test(text);

/** People write a number in groups, and a phone fills it in with the country's prefix. */
export const withoutPrefix = (text: string) => preparePhoneNumber(text).replace(/^(\+|00)48(?=\d)/, "");
