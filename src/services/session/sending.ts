import type { TextKey, Translator } from "@/i18n";
import { capitalize } from "../text";

type BeginsWith<Word extends string> = Word | `${Word} ${string}`;

/** What a button sends, or a form. Its first word is the key of its name in `sent` (`i18n/pl/common.ts`). */
export type Sent = BeginsWith<Exclude<TextKey<"common", "sent">, "other">>;

/** The purpose of a form. One that changes nothing at the city, such as a search, needs no name: it begins with "Query". */
export type Purpose = Sent | BeginsWith<"Query">;

/** What the user has sent with a button. */
interface Sending {
  what?: string;
  /** Whether the city has confirmed it, once it is over. */
  arrives: Promise<boolean>;
}

const underWay = new Set<Sending>();

const nameOf = (t: Translator, what = "") => {
  const names: Record<string, string> = t("sent", "common");
  const [key = ""] = what.split(" ");
  return Object.hasOwn(names, key) ? names[key] : undefined;
};

/**
 * Signing out waits for what is passed to this: forms, deliveries, and each request that changes something. Forms and
 * deliveries consist of requests, and may ask the city what became of them, so they decide whether all has arrived.
 */
export function sending<End>(
  act: Promise<End>,
  what?: Purpose,
  hasArrived: (end: End) => boolean = () => true,
): Promise<End> {
  const isQuery = Boolean(what?.startsWith("Query"));
  const arrives = act.then(
    (end) => isQuery || hasArrived(end),
    () => isQuery,
  );
  const one = { what, arrives };
  underWay.add(one);
  arrives.then(() => underWay.delete(one));
  return act;
}

/** What the city hasn't confirmed yet. */
export const unconfirmed = () => [...underWay];

/** For a message: "wiadomość, zgłoszenie". */
export function namesOf(t: Translator, sent: readonly Pick<Sending, "what">[]) {
  const names = new Set(sent.flatMap(({ what }) => nameOf(t, what) ?? []));
  if (names.size === 0 && sent.some(({ what }) => !what)) names.add(t.text("sent.other", "common"));
  return [...names].join(", ");
}

/** The title of a message about one of them: "Wiadomość". */
export const titleFor = (t: Translator, what: string) => capitalize(namesOf(t, [{ what }]));

let waitingSince: number | undefined;

/** Whether the user has been waiting for so many milliseconds to be signed out. */
export const hasWaited = (milliseconds: number) =>
  waitingSince !== undefined && Date.now() - waitingSince >= milliseconds;

/** Waits for all that is under way, and gives what hasn't arrived. */
export async function untilSent(): Promise<Sending[]> {
  waitingSince = Date.now();
  const sent = new Set<Sending>();
  while (underWay.size > 0) {
    for (const one of underWay) sent.add(one);
    await Promise.all([...underWay].map(({ arrives }) => arrives));
    // A screen that hears of this end may send something more.
    await new Promise((done) => setTimeout(done));
  }
  waitingSince = undefined;
  const whole = [...sent].filter(({ what }) => what);
  const ends = (whole.length > 0 ? whole : [...sent]).map(async (one) => ((await one.arrives) ? [] : one));
  return (await Promise.all(ends)).flat();
}
