import type { Reply } from "./client";

/**
 * Why a request has brought no answer.
 *
 * - "refused": the city says no, in its own words.
 * - "failed": the city hasn't done it, or has sent nothing usable.
 * - "in doubt": the request was sent, and the city may have done it, but there is no proper reply.
 * - "offline": nothing was sent.
 * - "signed out": the session is over, which the app says by itself.
 */
export type Why = "refused" | "failed" | "in doubt" | "offline" | "signed out";

/** `httpRequest` throws nothing else. */
export class RequestFailure extends Error {
  constructor(
    readonly why: Why,
    /** Undefined when no reply came. */
    readonly response?: Reply,
    /** The city's errors: a text, a list, or a record by field. */
    readonly refusal?: unknown,
  ) {
    super(response ? `${why}: status ${response.status}` : why);
  }
}
