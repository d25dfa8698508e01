import { Common } from "@/common";
import { type AlertKey, type Translator, translateBackendError } from "@/i18n";
import { RequestFailure, type RequestOptions, readSafely, type Reply as Sent, type Why } from "./http";
import { onSession } from "./session";
import { objectionsIn } from "./text";

/** Why there is no answer that the sender can go on with. */
export interface Problem<Reply = unknown> {
  why: Why;
  /** What to tell the person; nothing when the session has ended, which the app says by itself. */
  alert?: string;
  /** The city's objections, by the field that it names. */
  errors: Record<string, string>;
  /** What came with the refusal, where an operation tells more in it. */
  reply?: Partial<Reply>;
}

export type Outcome<Reply, Answer = Reply> =
  { data: Answer; problem?: undefined } | { data?: undefined; problem: Problem<Reply> };

/** The texts of the section `alerts` for a request that failed, and for a reply without what `read` looks for. */
type Alerts = readonly [failed: AlertKey, nothing?: AlertKey];

/** What is wanted of the reply: nothing if it isn't there, `null` if the reply says that the city hasn't done it. */
type Read<Reply, Answer> = (reply: Reply) => Answer | null | undefined;

/** For `read`, where a status says whether the city has done it. Without any there is no telling. */
export const isDone = (status: unknown, done = 0) =>
  status === undefined || status === null ? undefined : Number(status) === done || null;

/**
 * What became of something that a person sends, or asks for with a button.
 *
 *     const { data, problem } = await ask(t, api.contact.submit(letter), ["CONTACT_NETWORK_FAILED_ERROR"]);
 *     if (problem) Common.setAlert({ alert: problem.alert });
 *
 * Where the city can be asked whether it has done it, `deliver` does that too.
 */
export async function ask<Reply, Answer = Reply>(
  t: Translator,
  request: Promise<Sent<Reply>>,
  [failed, nothing = failed]: Alerts,
  read: Read<Reply, Answer> = (reply) => (reply as unknown as Answer) || undefined,
): Promise<Outcome<Reply, Answer>> {
  const { text } = t.in("alerts");
  const sender = Common.user_id;
  await Promise.allSettled([request]);
  if (isSomebodyElse(sender)) return because("signed out");
  try {
    const { data: reply, changes } = await request;
    const data = readSafely(reply, read);
    if (data === undefined && changes) return inDoubt(t, reply);
    return data === undefined || data === null ? because("failed", text(nothing), { reply }) : { data };
  } catch (failure) {
    if (!(failure instanceof RequestFailure)) throw failure;
    const { why, response, refusal } = failure;
    const reply = response?.data;
    if (why === "signed out") return because(why);
    if (why === "in doubt") return inDoubt(t, reply);
    if (why !== "refused") return because(why, text(failed), { reply });
    const objections = objectionsIn(refusal).map(({ field, text }) => ({
      field,
      text: translateBackendError(t, text),
    }));
    return because(why, objections.map(({ text }) => text).join("\n"), {
      errors: byField(objections),
      reply,
    });
  }
}

interface Delivery<Reply, Answer> {
  /** Names it, as its form is named: the next try looks first for the one before, if that is still in doubt. */
  what: string;
  send: () => Promise<Sent<Reply>>;
  alerts: Alerts;
  read?: Read<Reply, Answer>;
  /**
   * Looks at the city for what `send` was to bring about: gives the answer as if it had come, `null` if the city hasn't
   * got it, and nothing if it doesn't say. The options are for what it asks.
   */
  find: (options: RequestOptions) => Promise<Answer | null | undefined>;
}

/** What was sent, and may have been done. */
const doubts = new Set<string>();
onSession("ends", () => doubts.clear());

/** Like `ask()`, but if it is in doubt whether the city has done it, the city is asked before anything is said or sent again. */
export async function deliver<Reply, Answer = Reply>(
  t: Translator,
  { what, send, alerts, read, find }: Delivery<Reply, Answer>,
): Promise<Outcome<Reply, Answer>> {
  const sender = Common.user_id;
  const look = async (): Promise<Outcome<Reply, Answer> | undefined> => {
    const data = await find({ once: true }).catch(() => undefined);
    if (isSomebodyElse(sender)) return because("signed out");
    if (data === null) return;
    if (data === undefined) return inDoubt(t);
    doubts.delete(what);
    return { data };
  };
  const earlier = doubts.has(what) ? await look() : undefined;
  if (earlier) return earlier;
  const sent = await ask(t, send(), alerts, read);
  if (sent.data !== undefined) doubts.delete(what);
  if (sent.problem?.why !== "in doubt") return sent;
  // Also when it isn't found now: what is slow may still come in.
  doubts.add(what);
  return (await look()) ?? because("failed", t.text(alerts[0], "alerts"));
}

const because = <Reply>(
  why: Problem["why"],
  alert?: string,
  more?: Partial<Problem<Reply>>,
): { problem: Problem<Reply> } => ({ problem: { why, alert, errors: {}, ...more } });

const inDoubt = <Reply>(t: Translator, reply?: Partial<Reply>) =>
  because("in doubt", t.text("NETWORK_MAY_HAVE_ARRIVED", "alerts"), { reply });

/**
 * What becomes of the sender's request is no business of whoever is signed in by now: it isn't said to her, and what the
 * sender meant to do next isn't done in her name.
 */
const isSomebodyElse = (sender: typeof Common.user_id) =>
  Boolean(sender && Common.user_id && Common.user_id !== sender);

function byField(objections: { field?: string; text: string }[]) {
  const errors: Record<string, string> = {};
  for (const { field, text } of objections)
    if (field) errors[field] = errors[field] ? `${errors[field]}\n${text}` : text;
  return errors;
}
