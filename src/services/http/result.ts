import type { Reply } from "./client";

/**
 * How a request ends when it doesn't fail: with a reply; with false, because the phone was offline and nothing was
 * sent; or with "timeout", after the last attempt got no answer in time.
 */
// biome-ignore lint/suspicious/noExplicitAny: what a server sends is known to the caller alone
export type Result<Data = any> = Reply<Data> | false | "timeout";

const ended = new WeakSet<Reply>();

/** The reply to a request whose session had ended: it holds nothing. */
export function endedSession(reply: Reply): Reply {
  const empty = { ...reply, data: {} };
  ended.add(empty);
  return empty;
}

/**
 * What the server sent, or nothing when there was no reply or the session had ended. Only a request for which this
 * isn't undefined has done its work.
 */
export function replyData<Data>(result: Result<Data>): Data | undefined {
  return result && result !== "timeout" && !ended.has(result) ? result.data : undefined;
}

/** The city has ended the session of whoever asked. */
export const isEndedSession = (result: Result) => typeof result === "object" && ended.has(result);

/** A page for people, such as one that speaks of repairs, isn't an answer. */
const isPage = (reply: unknown) => typeof reply === "string" && reply.trimStart().startsWith("<");

/** What is wanted of a reply. One that lacks what everything else hangs on is none. */
export function readSafely<Reply, Answer>(
  reply: Reply,
  read: (reply: Reply) => Answer | undefined,
): Answer | undefined {
  if (isPage(reply)) return;
  try {
    return read(reply);
  } catch (error) {
    if (!(error instanceof TypeError)) throw error;
  }
}
