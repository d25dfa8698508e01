import { Common } from "@/common";
import { type AlertKey, type Translator, translateBackendError } from "@/i18n";
import { isEndedSession, RequestFailure, type Result, readSafely } from "./http";
import { objectionsIn } from "./text";

/** Why the city hasn't done what it was asked for. */
export interface Problem<Reply = unknown> {
  why: "refused" | "failed" | "offline" | "unanswered" | "signed out";
  /** What to tell the person; nothing when the session has ended, which the app says by itself. */
  alert?: string;
  /** The city's objections, by the field that it names. */
  errors: Record<string, string>;
  /** What came with the refusal, where an operation tells more in it. */
  reply?: Partial<Reply>;
}

export type Outcome<Reply, Answer = Reply> =
  { data: Answer; problem?: undefined } | { data?: undefined; problem: Problem<Reply> };

/** The city may have done what it was asked for, though it hasn't said so, or has stumbled over something after it. */
export const mayBeDone = ({ why }: Problem) => why === "unanswered" || why === "failed";

/** A server in between has given up waiting; the city may have got the request. */
const GATEWAY = [502, 504];

/**
 * What became of something that a person sends.
 *
 *     const { data, problem } = await ask(t, api.contact.submit(letter), ["CONTACT_NETWORK_FAILED_ERROR"]);
 *     if (problem) setAlert({ alert: problem.alert });
 *
 * The texts of the section `alerts` are for a request that failed, for a reply without what `read` looks for, and for none
 * at all: a third one where it does no harm to ask again.
 */
export async function ask<Reply, Answer = Reply>(
  t: Translator,
  request: Promise<Result<Reply>>,
  [failed, nothing = failed, unanswered = "NETWORK_MAY_HAVE_ARRIVED"]: readonly [
    failed: AlertKey,
    nothing?: AlertKey,
    unanswered?: AlertKey,
  ],
  read: (reply: Reply) => Answer | undefined = (reply) => reply as unknown as Answer,
): Promise<Outcome<Reply, Answer>> {
  const because = (why: Problem["why"], alert?: string, more?: Partial<Problem<Reply>>) => ({
    problem: { why, alert, errors: {}, ...more },
  });
  const { text } = t.in("alerts");
  const sender = Common.user_id;
  await Promise.allSettled([request]);
  if (isSomebodyElse(sender)) return because("signed out");
  let result: Result<Reply>;
  try {
    result = await request;
  } catch (failure) {
    if (!(failure instanceof RequestFailure)) throw failure;
    const { response, refusal } = failure;
    const objections = objectionsIn(refusal).map(({ field, text }) => ({
      field,
      text: translateBackendError(t, text),
    }));
    if (objections.length > 0)
      return because("refused", objections.map(({ text }) => text).join("\n"), {
        errors: byField(objections),
        reply: response?.data,
      });
    if (!response || GATEWAY.includes(response.status)) result = "timeout";
    else return because("failed", text(failed), { reply: response.data });
  }
  if (result === "timeout") return because("unanswered", text(unanswered));
  if (result === false) return because("offline", text(failed));
  if (isEndedSession(result)) return because("signed out");
  const data = readSafely(result.data, read);
  return data === undefined ? because("failed", text(nothing), { reply: result.data }) : { data };
}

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
