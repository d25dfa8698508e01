import { Common } from "@/common";
import { watchSession } from "../session/moments";
import { hasWaited, sending } from "../session/sending";
import { errorsIn } from "../text";
import { formEncoded, type Reply, send } from "./client";
import { RequestFailure } from "./failure";

/** Finds a refusal that isn't in `message.content`, or that comes with a status of success. */
// biome-ignore lint/suspicious/noExplicitAny: the server's reply
export type RefusalIn = (data: any, isError: boolean) => unknown;

/** How the caller waits for the answer. */
export interface RequestOptions {
  /** Aborted when the answer isn't needed any more. */
  signal?: AbortSignal;
  /**
   * Whether the user still looks at the screen that waits: only then the question whether to try again is shown.
   * Default: the screen that was in front when the request began.
   */
  isLookedAt?: () => boolean;
  /** Repeats as usual, but doesn't ask the user whether to try again. */
  isQuiet?: boolean;
  /** One attempt, and no question to the user. */
  once?: boolean;
}

export interface HttpRequest extends RequestOptions {
  /** Default: GET. */
  method?: "GET" | "POST" | "PUT" | "DELETE";
  url: string;
  /** A record is sent as the fields of an HTML form, unless `isJson` is set. */
  body?: object | FormData;
  isJson?: boolean;
  /**
   * The size of the files in a multipart form, in bytes: it can't be read from the form, and the time-out depends on
   * it.
   */
  fileSize?: number;
  headers?: Record<string, string>;
  /** Sends the session's token along, if a user is signed in; a string is the token of another session. */
  session?: boolean | string;
  /**
   * The request changes something at the city, so without an answer it is in doubt. "once": doing it twice would do
   * harm, so it is sent once, and the user decides whether to send it again. "again": it may be repeated. false: it only
   * asks, or a lost answer leaves nothing in doubt.
   */
  changes?: "once" | "again" | false;
  refusalIn?: RefusalIn;
  /**
   * Finds the token in a reply that brings the keys of a session. If they come too late to be used, their session is
   * ended at the city.
   */
  // biome-ignore lint/suspicious/noExplicitAny: the server's reply
  newToken?: (data: any) => string | undefined;
}

/** A request that says whether it changes something. All but a GET must: sent again, they may double what they add. */
export type WithChanges = Required<Pick<HttpRequest, "changes">>;

const TIME_OUT = 30_000;
/** The speed of a bad connection, in bytes per millisecond. */
const SLOWEST = 50;
const MOST_QUESTIONS = 5;

export const sleep = (milliseconds: number) => new Promise<void>((done) => setTimeout(done, milliseconds));

/**
 * Sends a request until there is an answer: `networkRetries` times by itself, then as long as the user wants to try
 * again. Otherwise it throws a `RequestFailure`.
 */
// biome-ignore lint/suspicious/noExplicitAny: what a server sends is known to the caller alone
export function httpRequest<Data = any>(
  request: HttpRequest & ({ method?: "GET" } | WithChanges),
): Promise<Reply<Data>> {
  const answer = untilAnswered(request);
  return request.changes ? sending(answer) : answer;
}

async function untilAnswered(request: HttpRequest): Promise<Reply> {
  const { signal, isLookedAt = watchFrontScreen(), changes } = request;
  const isSingle = request.once || changes === "once";
  const mayAsk = () => !request.isQuiet && !signal?.aborted && !hasWaited(0) && isLookedAt();
  const origin = originOf(request);
  let doubt: unknown;
  for (let questions = 0, attempts = 1; ; attempts++)
    try {
      const reply = await whenOnline(() => attempt(request, origin));
      if (!origin.isOver()) return reply;
      const unused = request.newToken?.(reply.data ?? {});
      if (unused) Common.tools.endAnother(unused);
      throw new RequestFailure("signed out");
    } catch (failure) {
      if (origin.isOver()) throw new RequestFailure("signed out");
      const { why } = failure as RequestFailure;
      if (why === "in doubt") doubt = failure;
      // An earlier attempt may have succeeded, and this one may have been refused because of it.
      const end = why === "signed out" ? failure : (doubt ?? failure);
      if (!mayBeTemporary(failure) || signal?.aborted || isSingle || hasWaited(TIME_OUT)) throw end;
      if (attempts < Common.networkRetries) continue;
      if (questions === MOST_QUESTIONS || !mayAsk() || !(await Common.errorNetworkRetry())) throw end;
      if (signal?.aborted) throw end;
      questions += 1;
      attempts = 0;
    }
}

/** A request, its repeats and its answer belong to the session in which it began, or to the guest who began it. */
function originOf({ session, headers, newToken }: HttpRequest) {
  const hasChanged = watchSession();
  const isGuest = !Common.key;
  const isPersonal = session === true || Boolean(headers?.Authorization);
  return {
    hasChanged,
    /** Then it isn't repeated, and nobody gets its answer. */
    isOver: () => hasChanged() && (Boolean(newToken) || (isPersonal && !isGuest)),
    /** Read anew for each attempt: the city may have renewed it. */
    token: () => (session === true ? !isGuest && Common.token : session) || undefined,
  };
}

/** Another attempt may help. */
const mayBeTemporary = (failure: unknown) =>
  failure instanceof RequestFailure &&
  (failure.why === "failed" || failure.why === "in doubt") &&
  failure.response?.status !== 404 &&
  !failure.response?.data?.message;

/** Remembers the screen in front. The function that it gives says whether that screen still is. */
function watchFrontScreen() {
  const isInFront = (name: string) => Boolean(Common.isComponentFocused?.[name]);
  const names = Object.keys(Common.isComponentFocused ?? {}).filter(isInFront);
  return () => names.some(isInFront);
}

/** Offline, nothing is sent. The request fails once the message about the network is closed. */
async function whenOnline(act: () => Promise<Reply>): Promise<Reply> {
  const reply = await Common.checkConnectivity<Reply | false>(act, async () => {
    do await sleep(1000);
    while (Common.isNoNetworkAlert());
    return false as const;
  });
  if (!reply) throw new RequestFailure("offline");
  return reply;
}

async function attempt(request: HttpRequest, origin: ReturnType<typeof originOf>): Promise<Reply> {
  if (origin.isOver()) throw new RequestFailure("signed out");
  const { changes, refusalIn } = request;
  const isGuest = !Common.key;
  const token = origin.token();
  const reply = await inTime(request, token).catch(() => undefined);
  const unanswered = changes ? "in doubt" : "failed";
  if (!reply) throw new RequestFailure(unanswered);

  const { data, status } = reply;
  const isError = status < 200 || status > 299;
  // A guest has no session that could end, and reads the refusal instead.
  if (
    Number(data?.session_status) === -1 ||
    (isError && data?.message && data.token === "logout" && !isGuest)
  ) {
    // A late reply to an earlier session must not end the current one.
    if (!origin.hasChanged() && (!token || token === Common.token)) Common.tools.endByCity();
    throw new RequestFailure("signed out", reply);
  }
  // The city says no with a status of success, too.
  const isRefused = isError || data?.message?.type === "error";
  // A text, such as an HTML page, has no fields.
  const refusals =
    typeof data === "string" ? [] : [refusalIn?.(data ?? {}, isError), isRefused && data?.message?.content];
  const refusal = refusals.find((one) => errorsIn(one).length > 0);
  if (refusal) throw new RequestFailure("refused", reply, refusal);
  if (status >= 500 || (!isError && isPage(data))) throw new RequestFailure(unanswered, reply);
  if (isRefused) throw new RequestFailure("failed", reply);
  return { ...reply, changes: Boolean(changes) };
}

/** An HTML page, such as one about maintenance, isn't an answer. */
const isPage = (data: unknown) => typeof data === "string" && data.trimStart().startsWith("<");

/** Sends the request, and aborts it when there is no answer in time. */
async function inTime(
  { method = "GET", url, body, isJson, fileSize = 0, headers, signal: awaited, changes }: HttpRequest,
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
    // For a multipart form `fetch` sets this header itself, with the boundary.
    ...(sent && !isForm && { "Content-Type": type }),
    ...headers,
    ...(token && { Authorization: `Bearer ${token}` }),
    // Otherwise Android may send it twice by itself. `modules/system` takes this header out again.
    ...(changes && { "X-Once": "1" }),
  };
  try {
    return await Promise.race([send(method, url, sent, sentHeaders, controller.signal), late]);
  } finally {
    clearTimeout(timer);
    controller.abort();
  }
}
