/** A number of the country's network, as the waste services take it: nothing but its nine digits. */
export const isPhoneNumber = (text: string) => /^\d{9}$/.test(text);
