import { Common } from "@/common";
import { objectionsIn } from "../text";
import { formEncoded, type Reply, send } from "./client";
import { RequestFailure } from "./failure";

/** Where a refusal stands that isn't in `message.content`, or that comes as if all were well. */
// biome-ignore lint/suspicious/noExplicitAny: the server's reply
export type RefusalIn = (data: any) => unknown;

/** Who waits for the answer. */
export interface RequestOptions {
  /** Aborted when nobody waits any more. */
  signal?: AbortSignal;
  /**
   * Whether somebody still looks at what waits: nobody else is asked whether to try again. If it isn't given, that is the
   * screen that was in front when the request began.
   */
  isLookedAt?: () => boolean;
  /** As many attempts as ever, but no question. */
  isQuiet?: boolean;
  /** One attempt, and no question. */
  once?: boolean;
}

/** What an operation wants. */
export interface HttpRequest extends RequestOptions {
  /** GET, if it isn't given. */
  method?: "GET" | "POST" | "PUT" | "DELETE";
  url: string;
  /** A record is sent as an HTML form sends it. */
  body?: object | FormData;
  /** A record is sent as JSON. */
  isJson?: boolean;
  /** In bytes: the size of the files in a multipart form, which doesn't tell. */
  fileSize?: number;
  headers?: Record<string, string>;
  /** The signed-in person asks: the session's token goes along. A guest asks without it. */
  session?: boolean;
  /**
   * It changes something at the city, so without an answer it is in doubt whether that was done. "once": what must not
   * happen twice is sent once, and the person decides whether to send it again. "again": a second time does no harm.
   */
  changes?: "once" | "again";
  refusalIn?: RefusalIn;
}

const TIME_OUT = 30_000;
/** What a bad connection takes along in a millisecond, in bytes. */
const SLOWEST = 50;
const MOST_QUESTIONS = 5;

export const sleep = (milliseconds: number) => new Promise<void>((done) => setTimeout(done, milliseconds));

/**
 * Sends a request until there is an answer: a few times by itself, then as often as the person wants. All other ends are a
 * `RequestFailure`.
 */
// biome-ignore lint/suspicious/noExplicitAny: what a server sends is known to the caller alone
export async function httpRequest<Data = any>(request: HttpRequest): Promise<Reply<Data>> {
  const { signal, isLookedAt = lookAtFront(), changes } = request;
  const isSingle = request.once || changes === "once";
  const mayAsk = () => !request.isQuiet && !isSingle && !signal?.aborted && isLookedAt();
  let doubt: unknown;
  for (let questions = 0, attempts = 1; ; attempts++)
    try {
      return await whenOnline(() => attempt(request));
    } catch (failure) {
      const { why } = failure as RequestFailure;
      if (why === "in doubt") doubt = failure;
      // An earlier attempt may have done it, and this one be refused because of that.
      const end = why === "signed out" ? failure : (doubt ?? failure);
      if (!isPassing(failure) || signal?.aborted || isSingle) throw end;
      if (attempts < Common.networkRetries) continue;
      if (questions === MOST_QUESTIONS || !mayAsk() || !(await Common.errorNetworkRetry())) throw end;
      if (signal?.aborted) throw end;
      questions += 1;
      attempts = 0;
    }
}

/** Another attempt may help. */
const isPassing = (failure: unknown) =>
  failure instanceof RequestFailure &&
  (failure.why === "failed" || failure.why === "in doubt") &&
  failure.response?.status !== 404 &&
  !failure.response?.data?.message;

/** Whether the screen that is in front now still is so later. */
function lookAtFront() {
  const isInFront = (name: string) => Boolean(Common.isComponentFocused?.[name]);
  const names = Object.keys(Common.isComponentFocused ?? {}).filter(isInFront);
  return () => names.some(isInFront);
}

/** Offline nothing is sent, and the message about it is waited out. */
async function whenOnline(act: () => Promise<Reply>): Promise<Reply> {
  const reply = await Common.checkConnectivity<Reply | false>(act, async () => {
    do await sleep(1000);
    while (Common.isNoNetworkAlert());
    return false as const;
  });
  if (!reply) throw new RequestFailure("offline");
  return reply;
}

async function attempt(request: HttpRequest): Promise<Reply> {
  const { changes, refusalIn, session } = request;
  const isGuest = !Common.key;
  const token = (session && Common.token) || undefined;
  const reply = await inTime(request, token).catch(() => undefined);
  const unanswered = changes ? "in doubt" : "failed";
  if (!reply) throw new RequestFailure(unanswered);

  const { data, status } = reply;
  const isError = status < 200 || status > 299;
  // A guest has no session that could be over, and hears the city's reasons.
  if (data?.session_status === "-1" || (isError && data?.message && data.token === "logout" && !isGuest)) {
    // A reply that comes late, to a session that has ended since, says nothing about the one that runs now.
    if (!token || token === Common.token) Common.tools.endByCity();
    throw new RequestFailure("signed out", reply);
  }
  // A bare text, such as a page, has no fields to look in.
  const refusals =
    typeof data === "string" ? [] : [refusalIn?.(data ?? {}), isError && data?.message?.content];
  const refusal = refusals.find((one) => objectionsIn(one).length > 0);
  if (refusal) throw new RequestFailure("refused", reply, refusal);
  if (status >= 500 || (!isError && isPage(data))) throw new RequestFailure(unanswered, reply);
  if (isError) throw new RequestFailure("failed", reply);
  return { ...reply, changes: Boolean(changes) };
}

/** A page for people, such as one that speaks of repairs, isn't an answer. */
const isPage = (data: unknown) => typeof data === "string" && data.trimStart().startsWith("<");

/** Fails when there is no answer in time; the request is then given up, and nobody hears of it. */
async function inTime(
  { method = "GET", url, body, isJson, fileSize = 0, headers, signal: awaited }: HttpRequest,
  token: string | undefined,
): Promise<Reply> {
  const isForm = body instanceof FormData;
  const sent = isForm ? body : body && (isJson ? JSON.stringify(body) : formEncoded(body));
  const size = fileSize + (typeof sent === "string" ? sent.length : 0);
  const controller = new AbortController();
  awaited?.addEventListener("abort", () => controller.abort());
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<never>((_, fail) => {
    timer = setTimeout(() => fail(new Error("No answer in time")), TIME_OUT + size / SLOWEST);
  });
  const type = isJson ? "application/json" : "application/x-www-form-urlencoded";
  const sentHeaders = {
    // Only the sender of a multipart form knows the boundary that belongs into this one.
    ...(sent && !isForm && { "Content-Type": type }),
    ...headers,
    ...(token && { Authorization: `Bearer ${token}` }),
  };
  try {
    return await Promise.race([send(method, url, sent, sentHeaders, controller.signal), late]);
  } finally {
    clearTimeout(timer);
    controller.abort();
  }
}
