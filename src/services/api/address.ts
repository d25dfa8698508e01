import type { Id } from "../values";

export type { Id };
/** The title of a language. */
export type Lang = string;

type Value = Id | boolean | null | undefined | readonly Id[];
export type Query = Record<string, Value>;

/** Encodes a value, but keeps commas: lists are easier to read with them, and servers take both. */
const encoded = (value: Value) => encodeURIComponent(String(value)).replaceAll("%2C", ",");

/** Encodes the parts of a path: at`/plants/${id}`. */
export const at = (texts: TemplateStringsArray, ...parts: (Id | readonly Id[])[]) =>
  String.raw({ raw: texts }, ...parts.map(encoded));

/**
 * Adds the query to the path, in the order given. Only undefined values are left out: the servers accept "false" as a
 * value. A parameter named "x[]" is repeated for each member of its list.
 */
export function address(path: string, parameters: Query) {
  const query = Object.entries(parameters).flatMap(([name, value]) => {
    const values = Array.isArray(value) && name.endsWith("[]") ? value : [value];
    return values.filter((one) => one !== undefined).map((one) => `${name}=${encoded(one)}`);
  });
  return query.length > 0 ? `${path}?${query.join("&")}` : path;
}

/** The value, unless it is false, 0 or empty. */
export const ifSet = <Given>(value: Given) => value || undefined;
/** 1, or no parameter at all. */
export const oneIfSet = (value: unknown) => (value ? 1 : undefined);
export const flag = (value: unknown) => (value ? 1 : 0);
