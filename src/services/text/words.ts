/** Keeps a one-letter word on the line of the next one, as Polish typography asks. */
export const addNbspToStr = (text: string) => text.replace(/ ([^ ]) (?=.)/gs, " $1\u00a0");

export const capitalize = <Value extends string | null | undefined>(text: Value) =>
  (text ? text.charAt(0).toUpperCase() + text.slice(1) : text) as Value;

export const safeTrim = (value: unknown) => (typeof value === "string" ? value.trim() : "");

export function truncate<Value extends string | null | undefined>(text: Value, most: number) {
  const characters = [...String(text ?? "")];
  if (characters.length <= most) return text;
  return `${characters.slice(0, most).join("").trim()}...`;
}

/** Partners often leave out "http://". */
export const prepareUrl = (address: string) => (address.includes("http") ? address : `http://${address}`);
