import { Common } from "@/common";
import { objectionsIn } from "../text";
import { type Body, formEncoded, type Reply, RequestFailure, send } from "./client";
import { endedSession, type Result } from "./result";

export interface RequestOptions {
  headers?: Record<string, string>;
  /** The body is sent as it comes: a multipart form as one, a record as JSON. */
  bypassData?: boolean;
  /** The body record is sent as a multipart form. */
  useFormData?: boolean;
  /** Runs once, when the call gives up after its attempts and the person's. */
  onNoRetriesLeft?: () => void;
  /** One attempt, and no question whether to try again. */
  once?: boolean;
  /** It changes something at the city. An operation says so by itself: `ask()` then knows what a silence means. */
  changes?: boolean;
  /** As many attempts as ever, but no question. */
  isQuiet?: boolean;
  /** Where a refusal stands that isn't in `message.content`, or that comes as if all were well. */
  // biome-ignore lint/suspicious/noExplicitAny: the server's reply
  refusalIn?: (data: any) => unknown;
  /** Whether somebody looks at what waits for the answer. Nobody else is asked whether to try again. */
  isLookedAt?: () => boolean;
  /** Aborted when nobody waits for the answer any more. */
  signal?: AbortSignal;
  /** How long it may take longer than others, in milliseconds: what is sent may be large. */
  extraTime?: number;
}

/** Asks whether to go on after a round of failed attempts. */
export type RetryQuestion = (() => Promise<boolean>) | false;

export type Method = "post" | "put" | "patch" | "delete";

interface Call {
  url: string;
  data: Body | false;
  method: Method | false;
  question: RetryQuestion;
  options: RequestOptions;
}

const TIME_OUT = 30_000;
const MOST_QUESTIONS = 5;

export const httpGet = (
  url: string,
  data: object | false = false,
  retries = 1,
  retryQuestion: RetryQuestion = false,
  promptCount: number | false = false,
  options: RequestOptions | false = false,
) => httpRequest(url, data, retries, retryQuestion, promptCount, false, options);

export function httpPost(
  url: string,
  data: Body | false = false,
  retries = 1,
  retryQuestion: RetryQuestion = false,
  promptCount: number | false = false,
  options: RequestOptions | false = false,
  method: Exclude<Method, "delete"> = "post",
) {
  const { bypassData, useFormData }: RequestOptions = options || {};
  const body = bypassData ? data : useFormData ? multipart(data) : form(data);
  return httpRequest(url, body, retries, retryQuestion, promptCount, method, options);
}

export const httpDelete = (
  url: string,
  data: object | false = false,
  retries = 1,
  retryQuestion: RetryQuestion = false,
  promptCount: number | false = false,
  options: RequestOptions | false = false,
) => httpRequest(url, form(data), retries, retryQuestion, promptCount, "delete", options);

const form = (data: Body | false) => (typeof data === "string" ? data : formEncoded(data || {}));

function multipart(data: Body | false): FormData {
  const body = new FormData();
  for (const [name, value] of Object.entries(data || {})) body.append(name, value);
  return body;
}

export function httpRequest(
  url: string,
  data: Body | false,
  retries: number,
  question: RetryQuestion,
  promptCount: number | false,
  method: Method | false,
  options: RequestOptions | false,
): Promise<Result> {
  const { once, isQuiet }: RequestOptions = options || {};
  const call = {
    url: renameDebugParam(url),
    data: renameDebugParam(data),
    method,
    question: once || isQuiet ? false : question,
    options: { ...options },
  };
  return httpRequestWhenOnline(call, once ? 1 : retries, promptCount || 0);
}

/** Callers name the server variant "debug"; the servers know it as "besrv". */
export const renameDebugParam = <Value>(value: Value): Value =>
  (typeof value === "string" ? value.replace("debug=", "besrv=") : value) as Value;

export const sleep = (milliseconds: number) => new Promise<void>((done) => setTimeout(done, milliseconds));

/** One attempt, with all that may follow from it. Offline nothing is sent, and the message about it is waited out. */
export const httpRequestWhenOnline = (call: Call, retries: number, asked: number): Promise<Result> =>
  Common.checkConnectivity<Result>(
    () => httpRequestChecked(call, retries, asked),
    async (): Promise<Result> => {
      do await sleep(1000);
      while (Common.isNoNetworkAlert());
      return false;
    },
    true,
  );

export async function httpRequestChecked(call: Call, retries: number, asked: number): Promise<Result> {
  const { data, options, method } = authorised(call);
  const again = (left: number, questions: number) => httpRequestWhenOnline(call, left, questions);
  const token = options.headers?.Authorization;
  const isGuest = !Common.key;
  let failure: unknown;
  try {
    const hasBody = method === "delete" ? options.bypassData : method;
    const body = hasBody && data !== false ? data : undefined;
    const reply = await inTime(
      (signal) => send((method || "get").toUpperCase(), call.url, body, options.headers ?? {}, signal),
      options,
    );
    if (reply !== "timeout") {
      if (reply.data?.session_status === "-1") {
        endSession(token);
        return endedSession(reply);
      }
      if (!refusalOf(reply, options)) return { ...reply, changes: options.changes };
      throw new RequestFailure("Refused", reply);
    }
  } catch (error) {
    failure = error;
    const answer = error instanceof RequestFailure ? error.response : undefined;
    // A guest has no session that could be over, and hears the city's reasons.
    if (answer?.data?.message && answer.data.token === "logout" && !isGuest) {
      endSession(token);
      return endedSession(answer);
    }
    const refusal = answer && (refusalOf(answer, options) ?? answer.data?.message?.content);
    Object.assign(error as RequestFailure, { refusal, changes: options.changes });
    if (answer?.status === 404 || answer?.data?.message || refusal) throw error;
  }
  const isAwaited = () => !options.signal?.aborted;
  if (isAwaited() && retries > 1) return again(retries - 1, asked);
  const mayBeAsked = isAwaited() && asked < MOST_QUESTIONS && (options.isLookedAt?.() ?? true);
  if (mayBeAsked && call.question && (await call.question()) && isAwaited())
    return again(Common.networkRetries, asked + 1);
  options.onNoRetriesLeft?.();
  if (failure !== undefined) throw failure;
  if (options.changes) throw Object.assign(new RequestFailure("No answer in time"), { changes: true });
  return "timeout";
}

/** What the operation says is a refusal, if there are words in it. A bare text, such as a page, has no fields to look in. */
function refusalOf({ data }: Reply, { refusalIn }: RequestOptions) {
  const refusal = typeof data === "string" ? undefined : refusalIn?.(data ?? {});
  return objectionsIn(refusal).length > 0 ? refusal : undefined;
}

/** Resolves to "timeout" when there is no outcome in time; the request is then given up, and nobody hears of it. */
async function inTime(
  request: (signal: AbortSignal) => Promise<Reply>,
  { signal: awaited, extraTime = 0 }: RequestOptions,
): Promise<Reply | "timeout"> {
  const controller = new AbortController();
  awaited?.addEventListener("abort", () => controller.abort());
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<"timeout">((done) => {
    timer = setTimeout(done, TIME_OUT + extraTime, "timeout");
  });
  try {
    return await Promise.race([request(controller.signal), late]);
  } finally {
    clearTimeout(timer);
    controller.abort();
  }
}

/** A reply that comes late, to a session that has ended since, says nothing about the one that runs now. */
function endSession(authorization: string | undefined) {
  if (!authorization || authorization === bearer()) Common.tools.endByCity();
}

const bearer = () => `Bearer ${Common.token}`;

/**
 * Callers mark a request that needs the session with `force_key`. The mark never leaves the phone: it is taken out, and
 * the session's token goes into the header instead. What is changed here serves every further attempt of the call.
 */
function authorised(call: Call): Call {
  let marked = false;
  const isRecord = typeof call.data === "object" && !(call.data instanceof FormData);
  const record = isRecord ? (call.data as { auth?: unknown; force_key?: unknown }) : {};
  if (record.auth === true) marked = true;
  else {
    if (record.force_key) {
      delete record.force_key;
      marked = true;
    }
    const [path, ...query] = call.url.split("?");
    const rest = withoutMark(query.join("?"));
    if (rest !== undefined) {
      call.url = `${path}?${rest}`;
      marked = true;
    }
    const body = call.method && typeof call.data === "string" ? withoutMark(call.data) : undefined;
    if (body !== undefined) {
      call.data = body;
      marked = true;
    }
  }
  if (marked) call.options.headers = { Authorization: bearer() };
  return call;
}

/** The parameters but for `force_key`, exactly as they were written; undefined when it isn't among them. */
function withoutMark(parameters: string): string | undefined {
  const all = parameters.split("&");
  const rest = all.filter((parameter) => !/^force_key(=|$)/.test(parameter));
  return rest.length < all.length ? rest.join("&") : undefined;
}
