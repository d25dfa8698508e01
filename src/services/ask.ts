import { onlineManager } from "@tanstack/react-query";
import { Common } from "@/common";
import { type AlertKey, type Translator, translateBackendError } from "@/i18n";
import { type Doubt, isAboutPassword } from "./drafts";
import { type Reply as Came, RequestFailure, type RequestOptions, sleep, type Why } from "./http";
import { readReply } from "./replies";
import { type Sent, sending } from "./session";
import { errorsIn } from "./text";

/** Why there is no usable answer. */
export interface Problem<Reply = unknown> {
  why: Why;
  /** The message to show. There is none when the session has ended: the app says that itself. */
  alert?: string;
  /** The city's errors, by the field that it names. */
  errors: Record<string, string>;
  /** The body of a refusal or failure, for operations that say more in it. Without any answer there is none. */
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

/** The city may still be at work on a request for so many milliseconds after it fell silent. */
const LATE = 30_000;
const PAUSE = 3000;

export interface Delivery<Reply, Answer, Clue = unknown> {
  /**
   * What a single button does, for who signs out meanwhile. If the city refuses, what is so already counts as done, such as to
   * remove what was removed on another phone.
   */
  what?: Sent;
  send: () => Promise<Came<Reply>>;
  alerts: Alerts;
  read?: Read<Reply, Answer>;
  /**
   * Asks the city for the result of what is in doubt: gives the answer as if it had come, `null` if the city doesn't have it, and
   * nothing if that can't be told. Pass the options on to the request.
   */
  find: (options: RequestOptions, clue: Clue) => Promise<Answer | null | undefined>;
  /** What `find` needs to know of the time before. It is kept with a form, also when Android ends the app. */
  clue?: Clue;
  /** What the user has to know while it is in doubt, if the usual message doesn't say it. */
  doubtAlert?: AlertKey;
  /** Called before it is sent, for a form that keeps what may be in doubt: Android may end the app before there is an answer. */
  keep?: (doubt: Doubt) => void;
}

/**
 * Asks the city what became of what it may have: gives its answer, or the problem if that can't be told. Gives nothing if the city
 * doesn't have it; while it may still be at work on it, it is asked again.
 */
export async function settle<Answer, Clue>(
  t: Translator,
  find: Delivery<unknown, Answer, Clue>["find"],
  doubt: Doubt,
): Promise<Outcome<never, Answer> | undefined> {
  const { doneBy = 0, clue, alert } = doubt;
  const user = Common.user_id;
  for (;;) {
    const wasOnline = onlineManager.isOnline();
    const found = await find({ once: true }, clue as Clue).catch(() => undefined);
    if (hasUserChanged(user)) return problemOf("signed out");
    if (found === undefined && !wasOnline && onlineManager.isOnline()) continue;
    if (found === undefined) return inDoubt(t, undefined, alert);
    if (found !== null) return { data: found };
    if (Date.now() >= doneBy) return;
    // A new password is looked up by signing in, and the city may block who tries too often.
    await sleep(isAboutPassword(doubt) ? doneBy - Date.now() : PAUSE);
  }
}

/**
 * Like `ask()`, for a single button. If it is in doubt whether the city has done it, the city is asked before anything is said.
 * Forms use it through `useDelivery`, which keeps the doubt.
 */
export const deliver = <Reply, Answer = Reply, Clue = unknown>(
  t: Translator,
  delivery: Delivery<Reply, Answer, Clue>,
) => sending(tryDeliver(t, delivery), delivery.what, ({ data }) => data !== undefined);

async function tryDeliver<Reply, Answer, Clue>(
  t: Translator,
  { what, send, alerts, read, find, clue, doubtAlert: alert, keep }: Delivery<Reply, Answer, Clue>,
): Promise<Outcome<Reply, Answer>> {
  const doubt: Doubt = { doneBy: Date.now() + LATE, clue, alert };
  keep?.(doubt);
  const outcome = await ask(t, send(), alerts, read);
  const { why, reply } = outcome.problem ?? {};
  // The city also says no by a status alone, such as when a repeated request finds done what the first one has done.
  const isRefused = what && (why === "refused" || why === "failed");
  if (why !== "in doubt" && !isRefused) return outcome;
  doubt.doneBy = Date.now() + (reply === undefined && !isRefused ? LATE : 0);
  const settled = await settle(t, find, doubt);
  if (isRefused) return settled?.data === undefined ? outcome : settled;
  return settled ?? problemOf("failed", t.text(alerts[0], "alerts"));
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
