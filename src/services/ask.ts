import { Common } from "@/common";
import { type AlertKey, type Translator, translateBackendError } from "@/i18n";
import { type Reply as Came, RequestFailure, type RequestOptions, type Why } from "./http";
import { readReply } from "./replies";
import { onSession, sending } from "./session";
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

/** For `find`: the city has answered, but that doesn't tell whether it has done it. After a warning, the user may send again. */
export const unclear = Symbol("unclear");

/** What was sent without an answer, as it is kept. Passwords and PINs in it are forgotten when Android ends the app. */
export interface Doubt<Sent = unknown, Before = unknown> {
  sent: Sent;
  before: Before;
  /** Replaces the usual message. */
  alert?: AlertKey;
  /** The user knows that it is in doubt. */
  isTold?: boolean;
}

interface Inquiry<Answer, Sent, Before> {
  /** The name of the form, for instance. What is in doubt is kept under it. */
  what: string;
  /**
   * Asks the city for the result of what is in doubt: gives the answer as if it had come, `null` if the city doesn't have
   * it, and nothing if it doesn't answer. Pass the options on to the request.
   */
  find: (
    options: RequestOptions,
    doubt: Doubt<Sent, Before>,
  ) => Promise<Answer | null | undefined | typeof unclear>;
}

interface Delivery<Reply, Answer, Sent, Before> extends Inquiry<Answer, Sent, Before> {
  /** All that the user can change before sending again, if `what` doesn't say it. */
  sent?: Sent;
  /** What `find` has to know of the time before the first attempt. */
  before?: Before;
  send: () => Promise<Came<Reply>>;
  alerts: Alerts;
  read?: Read<Reply, Answer>;
  /** What the user has to know while it is in doubt, if the usual message doesn't say it. It also shows after a restart. */
  doubtAlert?: AlertKey;
}

/** What is under way or in doubt, by the name of its delivery. It is stored with the drafts. */
export const doubts = new Map<string, Doubt>();
onSession("ends", () => doubts.clear());

/**
 * If something under this name is in doubt, asks the city what became of it: gives its answer, or the problem if that
 * can't be told now. Gives nothing if there is no doubt, or if the city doesn't have it.
 */
export async function settle<Answer, Sent, Before>(
  t: Translator,
  { what, find }: Inquiry<Answer, Sent, Before>,
): Promise<Outcome<never, Answer> | undefined> {
  const doubt = doubts.get(what) as Doubt<Sent, Before> | undefined;
  if (!doubt) return;
  const sender = Common.user_id;
  const found = await find({ once: true }, doubt).catch(() => undefined);
  if (hasUserChanged(sender)) return problemOf("signed out");
  if (found === null || (found === unclear && doubt.isTold)) return;
  if (found === undefined || found === unclear) {
    doubt.isTold = true;
    return inDoubt(t, undefined, doubt.alert);
  }
  doubts.delete(what);
  return { data: found };
}

/**
 * Like `ask()`. If it is in doubt whether the city has done it, the city is asked before anything is shown or sent
 * again.
 */
export const deliver = <Reply, Answer = Reply, Sent = unknown, Before = unknown>(
  t: Translator,
  delivery: Delivery<Reply, Answer, Sent, Before>,
) => sending(tryDeliver(t, delivery), delivery.what, ({ data }) => data !== undefined);

async function tryDeliver<Reply, Answer, Sent, Before>(
  t: Translator,
  delivery: Delivery<Reply, Answer, Sent, Before>,
): Promise<Outcome<Reply, Answer>> {
  const { what, sent, before, send, alerts, read, doubtAlert: alert } = delivery;
  const earlier = doubts.get(what);
  const isSame = earlier && JSON.stringify(earlier.sent) === JSON.stringify(sent);
  const settled = await settle(t, delivery);
  // The city has it as it was before the user changed it. The next attempt sends the change.
  if (settled?.data !== undefined && !isSame)
    return problemOf("failed", t.text("NETWORK_EARLIER_HAS_ARRIVED", "alerts"));
  if (settled) return settled;
  // Android may end the app before there is an answer.
  doubts.set(what, { sent, before: isSame ? earlier.before : before, alert });
  const outcome = await ask(t, send(), alerts, read);
  if (outcome.problem?.why === "in doubt")
    return (await settle(t, delivery)) ?? problemOf("failed", t.text(alerts[0], "alerts"));
  // An earlier attempt stays in doubt even if `find` didn't see it: the city may still be working on it.
  if (earlier && outcome.problem) doubts.set(what, earlier);
  else doubts.delete(what);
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
