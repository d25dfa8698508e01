/** The city's servers send numbers as numbers or as texts, and flags as either, or as true and false. */
export type Id = string | number;

export const isSameId = (one: unknown, other: unknown) => String(one) === String(other);

/** Whether a flag is set. The text "0" means no. */
export const isYes = (flag: unknown) => Boolean(flag) && flag !== "0" && flag !== "false";
