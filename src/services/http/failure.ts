import type { Reply } from "./client";

/**
 * Why a request has brought no answer.
 *
 * - "refused": the city says no, in its own words.
 * - "failed": it isn't done, or there is nothing to show.
 * - "in doubt": something was sent, and the city may have done it, though it hasn't said so.
 * - "offline": nothing was sent.
 * - "signed out": the session is over, which the app says by itself.
 */
export type Why = "refused" | "failed" | "in doubt" | "offline" | "signed out";

/** How each request ends that brings no answer. */
export class RequestFailure extends Error {
  constructor(
    readonly why: Why,
    /** Absent when none came. */
    readonly response?: Reply,
    /** The city's objections: a text, a list, or a record by field. */
    readonly refusal?: unknown,
  ) {
    super(response ? `${why}: status ${response.status}` : why);
  }
}

/** What is wanted of a reply. One that lacks what everything else hangs on is none. */
export function readSafely<Reply, Answer>(reply: Reply, read: (reply: Reply) => Answer): Answer | undefined {
  try {
    return read(reply);
  } catch (error) {
    if (!(error instanceof TypeError)) throw error;
  }
}
