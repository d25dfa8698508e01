import { preparePhoneNumber } from "@/services/text";

/** Whether it is a Polish number as the waste services take it: nine digits and nothing else. */
export const isPhoneNumber = (text: string) => /^\d{9}$/.test(text);

/** Removes spaces, which people type, and the country's prefix, which a phone fills in. */
export const withoutPrefix = (text: string) => preparePhoneNumber(text).replace(/^(\+|00)48(?=\d)/, "");
