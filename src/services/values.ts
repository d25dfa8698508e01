// The city's servers send the same value sometimes as a number, sometimes as a text.

export type Id = number | string;

export const isSameId = (one: Id | null | undefined, other: Id | null | undefined) =>
  String(one) === String(other);

/** Adds the choice, or removes it if it is there. */
export const toggled = <Choice>(chosen: readonly Choice[], choice: Choice): readonly Choice[] =>
  chosen.includes(choice) ? chosen.filter((one) => one !== choice) : [...chosen, choice];

/** Whether a record has all these values already. */
export const hasValues = (record: object, values: object) =>
  Object.entries(values).every(([name, value]) => (record as Record<string, unknown>)[name] === value);

/** The fields of a record that were sent. The others must not replace those of another record. */
export const givenIn = <Fields extends object>(fields: Fields | undefined): Partial<Fields> =>
  Object.fromEntries(
    Object.entries(fields ?? {}).filter(
      ([, value]) => value !== undefined && !(Array.isArray(value) && value.length === 0),
    ),
  ) as Partial<Fields>;

/** For `sort()`. `localeCompare` is slow on Android. */
export const compareTexts = (one = "", other = "") => (one < other ? -1 : Number(one > other));

/** The list that was stored as JSON; empty without one, or if it can't be read. */
export function listIn(stored: string | null): unknown[] {
  try {
    const list: unknown = JSON.parse(stored || "[]");
    return Array.isArray(list) ? list : [];
  } catch {
    return [];
  }
}
