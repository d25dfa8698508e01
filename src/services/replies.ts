import { Platform } from "react-native";
import { addDebugText } from "@/common";
import type { Reply } from "./http";
import type { Id } from "./values";

/*
 * What the city sends is declared once, and TypeScript takes the type from the declaration:
 *
 *     export const beach = record({ id, name: text }, { depth: number, photos: list(text) });
 *     export interface Beach extends Read<typeof beach> {}
 *     // { id: Id; name: string; depth?: number; photos: string[] }
 *
 * First comes what is always there. A text that wasn't sent is empty there; without anything else, such as its id, the
 * whole record is left out, so name only what it is nothing without. All other fields may be missing, except lists, which
 * may be empty. What was read holds what its type says, whatever the server sent.
 */

/** Reads what was sent, or gives nothing if it can't. It notes what is wrong with it. */
export type Reader<Type> = (sent: unknown, faults: string[]) => Type;

/** Braces alone stand for a record that needs all of its fields. */
type Shape = Reader<unknown> | { readonly [field: string]: Shape };

/** The type of what a declaration reads. */
export type Read<Of> =
  Of extends Reader<infer Type>
    ? Exclude<Type, undefined>
    : { -readonly [Field in keyof Of]: Read<Of[Field]> };

type Shapes = Record<string, Shape>;

type Lists<Fields> = {
  [Field in keyof Fields as Fields[Field] extends Reader<infer Type>
    ? undefined extends Type
      ? never
      : Field
    : never]: Read<Fields[Field]>;
};

type Flat<Type> = { [Field in keyof Type]: Type[Field] };

const isRecord = (sent: unknown): sent is Record<string, unknown> =>
  typeof sent === "object" && sent !== null && !Array.isArray(sent);

/** The servers have many words for nothing: null, "", false, [] and {}. */
const isNothing = (sent: unknown) => !sent || (typeof sent === "object" && Object.keys(sent).length === 0);

const kindOf = (sent: unknown) =>
  Array.isArray(sent) ? "list" : isRecord(sent) ? "record" : typeof sent === "string" ? "text" : typeof sent;

function refuse(sent: unknown, wanted: string, faults: string[]): undefined {
  if (!isNothing(sent)) faults.push(`: a ${kindOf(sent)}, not ${wanted}`);
}

export const text = (sent: unknown, faults: string[]) =>
  typeof sent === "string" ? sent : typeof sent === "number" ? `${sent}` : refuse(sent, "a text", faults);

/** A text without which a record is left out, such as the address of a file. */
export const filled = (sent: unknown, faults: string[]) => text(sent, faults) || undefined;

export function number(sent: unknown, faults: string[]) {
  const value = typeof sent === "string" && sent.trim() ? Number(sent) : sent;
  return typeof value === "number" && !Number.isNaN(value) ? value : refuse(sent, "a number", faults);
}

/** The same id always has the same form: it may come as a number in one reply, and as a text in the next. */
export function id(sent: unknown, faults: string[]): Id | undefined {
  if (typeof sent === "string" && sent) return String(Number(sent)) === sent ? Number(sent) : sent;
  return typeof sent === "number" ? sent : refuse(sent, "an id", faults);
}

/** Whatever it is: only that it is there matters. */
export const anything = (sent: unknown) => sent || undefined;

/** Some flags are texts that begin with a number. */
export const flag = (sent: unknown) =>
  sent === undefined ? undefined : sent === true || sent === "true" || Number.parseFloat(String(sent)) > 0;

const readerOf = <Of extends Shape>(shape: Of): Reader<Read<Of> | undefined> =>
  (typeof shape === "function" ? shape : record(shape as Shapes)) as Reader<Read<Of>>;

/** A list with gaps comes as a record by number, and a list of one sometimes as that one. */
function entriesIn(sent: unknown): unknown[] {
  if (Array.isArray(sent)) return sent;
  if (isNothing(sent)) return [];
  return isRecord(sent) && Object.keys(sent).every((key) => Number(key) >= 0) ? Object.values(sent) : [sent];
}

/** Reads a part, and puts its place before its faults. */
export function readPart<Type>(
  read: Reader<Type>,
  sent: unknown,
  place: string | number,
  faults: string[],
): Type {
  const before = faults.length;
  const part = read(sent, faults);
  if (faults.length === before) return part;
  for (let fault = before; fault < faults.length; fault++)
    faults[fault] = (typeof place === "number" ? `[${place}]` : `.${place}`) + faults[fault];
  return part;
}

/** Entries that can't be read are left out. */
export function list<Of extends Shape>(of: Of) {
  const read = readerOf(of);
  return (sent: unknown, faults: string[]) => {
    const entries: Read<Of>[] = [];
    entriesIn(sent).forEach((one, place) => {
      const entry = readPart(read, one, place, faults);
      if (entry !== undefined && entry !== "") entries.push(entry);
    });
    return entries;
  };
}

/** A list that is never empty, such as one to choose from: without entries there is no answer. */
export const filledList = <Of extends Shape>(of: Of) =>
  from(list(of), (entries) => (entries.length > 0 ? entries : undefined));

/** For a list that ends with a short page: an entry that can't be read counts too, as null. */
export const counted =
  <Type>(read: Reader<Type>) =>
  (sent: unknown, faults: string[]) =>
    read(sent, faults) ?? null;

/** Records or values by name or number. */
export function byKey<Of extends Shape>(of: Of) {
  const read = readerOf(of);
  return (sent: unknown, faults: string[]) => {
    const entries: Record<string, Read<Of>> = {};
    for (const [key, one] of Object.entries(sent && typeof sent === "object" ? sent : {})) {
      const entry = readPart(read, one, key, faults);
      if (entry !== undefined) entries[key] = entry;
    }
    return entries;
  };
}

/** Fields that aren't declared stay as they are: some hold translations, for `tf`. */
export function record<Needed extends Shapes, Optional extends Shapes = Record<never, Shape>>(
  needed: Needed,
  optional?: Optional,
) {
  const readers = new Map(
    Object.entries({ ...needed, ...optional }).map(([name, shape]) => [name, readerOf(shape)]),
  );
  let lists: [name: string, read: Reader<unknown>][] | undefined;
  return (sent: unknown, faults: string[]) => {
    // An empty record comes as an empty list.
    const given = Array.isArray(sent) && sent.length === 0 ? {} : sent;
    if (!isRecord(given)) return refuse(sent, "a record", faults);
    const made = { ...given };
    for (const name in given) {
      const read = readers.get(name);
      if (read) made[name] = readPart(read, given[name], name, faults);
    }
    for (const name in needed) {
      if (given[name] !== undefined && made[name] !== undefined) continue;
      if (needed[name] !== text || isNothing(given)) return refuse(sent, `one with ${name}`, faults);
      made[name] = "";
    }
    // Only now, since some declarations hold others that come later.
    lists ??= [...readers].filter(([name, read]) => !(name in needed) && read(undefined, []) !== undefined);
    for (const [name, read] of lists) made[name] ??= read(undefined, faults);
    return made as Flat<Read<Needed> & Partial<Read<Optional>> & Lists<Optional>>;
  };
}

/** Tells an empty list from a missing one. */
export const maybe =
  <Type>(read: Reader<Type>): Reader<Type | undefined> =>
  (sent, faults) =>
    sent === undefined ? undefined : read(sent, faults);

/** Makes something else from what was declared: the answer from a reply, or what the app shows from a record. */
export function from<Of extends Shape, Made>(of: Of, make: (read: Read<Of>, faults: string[]) => Made) {
  const read = readerOf(of);
  return (sent: unknown, faults: string[]): Made | undefined => {
    const found = read(sent, faults);
    return found === undefined ? undefined : make(found, faults);
  };
}

/**
 * Reads a reply, and tells developers what is wrong with it. A mistake in `read` itself counts as no answer too: it must
 * not take the screen away.
 */
export function readReply<Sent, Answer>(
  { data, asked = "" }: Pick<Reply<Sent>, "data" | "asked">,
  read: (reply: Sent, faults: string[]) => Answer,
): Answer | undefined {
  const faults: string[] = [];
  try {
    return read(data, faults);
  } catch (error) {
    if (!(error instanceof TypeError)) throw error;
    faults.push(` ${error.stack}`);
  } finally {
    // Browsers are for developers and tests.
    const tell = __DEV__ || Platform.OS === "web" ? console.warn : addDebugText;
    for (const fault of faults.slice(0, 20)) tell(`${asked}: ${fault.replace(/^[.:]/, "").trim()}`);
  }
}
