// The city's servers send the same value now as a number, now as a text.

export type Id = number | string;

export const isSameId = (one: Id | null | undefined, other: Id | null | undefined) =>
  String(one) === String(other);

export type Flag = boolean | number | string | null;

/** A choice that is made, or taken back. */
export const toggled = <Choice>(chosen: readonly Choice[], choice: Choice): readonly Choice[] =>
  chosen.includes(choice) ? chosen.filter((one) => one !== choice) : [...chosen, choice];

/** The text "0" means no. */
export const isYes = (flag: Flag | undefined) => flag === true || flag === "true" || Number(flag) > 0;

/** Null, where a server has nothing to say of something, is as good as left out. */
export const given = <Sent extends object>(record: Sent): Sent =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== null)) as Sent;

/** The texts of a list, which may also come as a record, as its only entry, or not at all. */
export const textsIn = (value: unknown): string[] => {
  if (value && typeof value === "object") return Object.values(value).flatMap(textsIn);
  return typeof value === "string" && value ? [value] : [];
};
