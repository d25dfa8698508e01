import { Common } from "@/common";
import { type AlertKey, type Translator, translateBackendError } from "@/i18n";
import type { Doubt } from "./drafts";
import { type Reply as Came, RequestFailure, type RequestOptions, type Why } from "./http";
import { readReply } from "./replies";
import { onSession, type Sent, sending } from "./session";
import { errorsIn } from "./text";

/** Why there is no usable answer. */
export interface Problem<Reply = unknown> {
  why: Why;
  /** The message to show. There is none when the session has ended: the app says that itself. */
  alert?: string;
  /** The city's errors, by the field that it names. */
  errors: Record<string, string>;
  /** The body of a refusal or failure, for operations that say more in it. */
  reply?: Partial<Reply>;
}

export type Outcome<Reply, Answer = Reply> =
  { data: Answer; problem?: undefined } | { data?: undefined; problem: Problem<Reply> };

/** The texts of the section `alerts` for a request that failed, and for a reply without what `read` looks for. */
type Alerts = readonly [failed: AlertKey, nothing?: AlertKey];

/**
 * Takes the answer out of the reply: nothing if it isn't there, `null` if the reply says that the city hasn't done it.
 */
type Read<Reply, Answer> = (reply: Reply, faults: string[]) => Answer | null | undefined;

/** For `read`, where a status says whether the city has done it. Without a status, that is in doubt. */
export const isDone = (status: unknown, done = 0) =>
  status === undefined || status === null ? undefined : Number(status) === done || null;

/**
 * Waits for a request that the user has made with a button, and gives its answer or what went wrong.
 *
 *     const { data, problem } = await ask(t, api.contact.submit(letter), ["CONTACT_NETWORK_FAILED_ERROR"]);
 *     if (problem) Common.setAlert({ alert: problem.alert });
 *
 * Use `deliver` where the city can be asked afterwards whether it has done it.
 */
export async function ask<Reply, Answer = Reply>(
  t: Translator,
  request: Promise<Came<Reply>>,
  [failed, nothing = failed]: Alerts,
  read: Read<Reply, Answer> = (reply) => (reply as unknown as Answer) || undefined,
): Promise<Outcome<Reply, Answer>> {
  const { text } = t.in("alerts");
  const sender = Common.user_id;
  await Promise.allSettled([request]);
  if (hasUserChanged(sender)) return problemOf("signed out");
  try {
    const came = await request;
    const { data: reply, changes } = came;
    const data = readReply(came, read);
    if (data === undefined && changes) return inDoubt(t, reply);
    return data === undefined || data === null ? problemOf("failed", text(nothing), { reply }) : { data };
  } catch (failure) {
    if (!(failure instanceof RequestFailure)) throw failure;
    const { why, response, refusal } = failure;
    const reply = response?.data;
    if (why === "signed out") return problemOf(why);
    if (why === "in doubt") return inDoubt(t, reply);
    if (why !== "refused") return problemOf(why, text(failed), { reply });
    const errors = errorsIn(refusal).map(({ field, text }) => ({
      field,
      text: translateBackendError(t, text),
    }));
    return problemOf(why, errors.map(({ text }) => text).join("\n"), {
      errors: byField(errors),
      reply,
    });
  }
}

/** The message about a problem. `alertTitle` says that something failed, so it is left out for what is in doubt. */
export const messageOf = ({ why, alert }: Problem, alertTitle: string) => ({
  alertTitle: why !== "in doubt" && alertTitle,
  alert,
});

/** For `find`: the city has answered, but that doesn't tell whether it has done it. The user reads that once, and decides. */
export const unclear = Symbol("unclear");

/** If the city can't be asked for so long, the user decides. */
const PATIENCE = 60 * 60_000;

/** A form, or a single button. */
interface Sender {
  doubt?: Doubt;
  /** The last attempt wasn't answered. The city didn't have it then, but may still have been at work on it: it is asked again. */
  mayBeLate?: boolean;
}

/**
 * Buttons by the names of what they do. They aren't stored: after a restart, a button stands on what the city says by then.
 * Nobody finds them in another session, whenever their requests end.
 */
const buttons = new Map<string, Sender>();
for (const moment of ["begins", "ends"] as const) onSession(moment, () => buttons.clear());

function senderOf(what: Sender | Sent): Sender {
  if (typeof what !== "string") return what;
  const sender = buttons.get(what) ?? {};
  buttons.set(what, sender);
  return sender;
}

interface Inquiry<Answer, Clue = unknown> {
  /** The form, or the name of what a single button does. */
  what: Sender | Sent;
  /**
   * Asks the city for the result of what is in doubt: gives the answer as if it had come, `null` if the city doesn't have
   * it, and nothing if it doesn't answer. Pass the options on to the request.
   */
  find: (options: RequestOptions, clue: Clue) => Promise<Answer | null | undefined | typeof unclear>;
}

export interface Delivery<Reply, Answer, Clue> extends Inquiry<Answer, Clue> {
  send: () => Promise<Came<Reply>>;
  alerts: Alerts;
  read?: Read<Reply, Answer>;
  /**
   * What `find` needs to know of what is sent now, or of the time before. It is kept with the form, also when Android ends the
   * app, but for passwords.
   */
  clue?: Clue;
  /** What the user has to know while it is in doubt, if the usual message doesn't say it. */
  doubtAlert?: AlertKey;
}

/**
 * If it is in doubt whether the city has done this, asks the city: gives its answer, or the problem if it can't be told.
 * Gives nothing if there is no doubt, or if the city doesn't have it.
 */
export async function settle<Answer, Clue>(
  t: Translator,
  { what, find }: Inquiry<Answer, Clue>,
  doubt = senderOf(what).doubt,
): Promise<Outcome<never, Answer> | undefined> {
  const sender = senderOf(what);
  if (!doubt) return;
  const user = Common.user_id;
  const found = await find({ once: true }, doubt.clue as Clue).catch(() => undefined);
  if (hasUserChanged(user)) return problemOf("signed out");
  if (found !== undefined || Date.now() - doubt.since > PATIENCE)
    Object.assign(sender, { doubt: undefined, mayBeLate: !found });
  if (found === null) return;
  return found === undefined || found === unclear ? inDoubt(t, undefined, doubt.alert) : { data: found };
}

/**
 * Like `ask()`. If it is in doubt whether the city has done it, the city is asked before anything is shown or sent
 * again.
 */
export const deliver = <Reply, Answer = Reply, Clue = unknown>(
  t: Translator,
  delivery: Delivery<Reply, Answer, Clue>,
) => {
  // A form has a name of its own for who signs out meanwhile.
  const name = typeof delivery.what === "string" ? delivery.what : undefined;
  return sending(tryDeliver(t, delivery), name, ({ data }) => data !== undefined);
};

async function tryDeliver<Reply, Answer, Clue>(
  t: Translator,
  { what, find, send, alerts, read, clue, doubtAlert: alert }: Delivery<Reply, Answer, Clue>,
): Promise<Outcome<Reply, Answer>> {
  const sender = senderOf(what);
  const inquiry = { what: sender, find };
  const now = { since: Date.now(), clue, alert };
  const isInDoubt = Boolean(sender.doubt);
  const earlier = await settle(t, inquiry, sender.doubt ?? (sender.mayBeLate ? now : undefined));
  if (earlier && (isInDoubt || earlier.problem?.why !== "in doubt")) return earlier;
  // Android may end the app before there is an answer.
  sender.doubt = now;
  const outcome = await ask(t, send(), alerts, read);
  const why = outcome.problem?.why;
  if (why === "in doubt")
    return (await settle(t, inquiry, now)) ?? problemOf("failed", t.text(alerts[0], "alerts"));
  // A button may ask for what is so already, such as to remove what was removed on another phone.
  if (why === "refused" && typeof what === "string") {
    const found = await settle(t, inquiry, now);
    if (found?.data !== undefined) return found;
  }
  // At the end of a session, it may have arrived: its sender learns that after the next sign-in.
  if (why !== "signed out") Object.assign(sender, { doubt: undefined, mayBeLate: false });
  return outcome;
}

const problemOf = <Reply>(
  why: Problem["why"],
  alert?: string,
  more?: Partial<Problem<Reply>>,
): { problem: Problem<Reply> } => ({ problem: { why, alert, errors: {}, ...more } });

const inDoubt = <Reply>(
  t: Translator,
  reply?: Partial<Reply>,
  alert: AlertKey = "NETWORK_MAY_HAVE_ARRIVED",
) => problemOf("in doubt", t.text(alert, "alerts"), { reply });

/**
 * Another user has signed in since the request. The new user must not see its result, nor continue what the first one
 * began.
 */
const hasUserChanged = (sender: typeof Common.user_id) =>
  Boolean(sender && Common.user_id && Common.user_id !== sender);

function byField(errors: { field?: string; text: string }[]) {
  const texts: Record<string, string> = {};
  for (const { field, text } of errors)
    if (field) texts[field] = texts[field] ? `${texts[field]}\n${text}` : text;
  return texts;
}
