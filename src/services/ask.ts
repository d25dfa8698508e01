import { Common } from "@/common";
import { type AlertKey, type Translator, translateBackendError } from "@/i18n";
import { RequestFailure, type RequestOptions, type Reply as Sent, type Why } from "./http";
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
  request: Promise<Sent<Reply>>,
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

interface Delivery<Reply, Answer> {
  /**
   * The name of the form, for instance. If the last attempt under this name is in doubt, the next one first looks for
   * its result.
   */
  what: string;
  send: () => Promise<Sent<Reply>>;
  alerts: Alerts;
  read?: Read<Reply, Answer>;
  /**
   * Asks the city for the result of `send`: gives the answer as if it had come, `null` if the city doesn't have it, and
   * nothing if it doesn't say. Pass the options on to the request.
   */
  find: (options: RequestOptions) => Promise<Answer | null | undefined>;
}

/** The names of deliveries that are under way or in doubt. They are stored with the drafts. */
export const doubts = new Set<string>();
onSession("ends", () => doubts.clear());

/**
 * Like `ask()`. If it is in doubt whether the city has done it, the city is asked before anything is shown or sent
 * again.
 */
export const deliver = <Reply, Answer = Reply>(t: Translator, delivery: Delivery<Reply, Answer>) =>
  sending(tryDeliver(t, delivery), delivery.what, ({ data }) => data !== undefined);

async function tryDeliver<Reply, Answer>(
  t: Translator,
  { what, send, alerts, read, find }: Delivery<Reply, Answer>,
): Promise<Outcome<Reply, Answer>> {
  const sender = Common.user_id;
  const look = async (): Promise<Outcome<Reply, Answer> | undefined> => {
    const data = await find({ once: true }).catch(() => undefined);
    if (hasUserChanged(sender)) return problemOf("signed out");
    if (data === null) return;
    if (data === undefined) return inDoubt(t);
    doubts.delete(what);
    return { data };
  };
  const wasInDoubt = doubts.has(what);
  const earlier = wasInDoubt ? await look() : undefined;
  if (earlier) return earlier;
  // Android may end the app before there is an answer.
  doubts.add(what);
  const sent = await ask(t, send(), alerts, read);
  const isInDoubt = sent.problem?.why === "in doubt";
  if (sent.data !== undefined || (!wasInDoubt && !isInDoubt)) doubts.delete(what);
  // Stays in doubt even if `find` doesn't see it yet: the city may still be working on it.
  if (!isInDoubt) return sent;
  return (await look()) ?? problemOf("failed", t.text(alerts[0], "alerts"));
}

const problemOf = <Reply>(
  why: Problem["why"],
  alert?: string,
  more?: Partial<Problem<Reply>>,
): { problem: Problem<Reply> } => ({ problem: { why, alert, errors: {}, ...more } });

const inDoubt = <Reply>(t: Translator, reply?: Partial<Reply>) =>
  problemOf("in doubt", t.text("NETWORK_MAY_HAVE_ARRIVED", "alerts"), { reply });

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
