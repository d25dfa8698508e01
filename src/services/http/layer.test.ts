import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Common } from "@/common";
import { type HttpRequest, httpRequest, type RequestFailure } from ".";

type Answer = { status?: number; data?: unknown } | "silence" | "no answer";

/** What the server does at each attempt; the last entry repeats. */
let answers: Answer[];
let sent: { url: string; method: string; authorization: string | null; body?: unknown }[];
let online: boolean;
const endByCity = vi.fn();
const errorNetworkRetry = vi.fn(async () => false);

beforeEach(() => {
  vi.useFakeTimers();
  answers = [{ data: { ok: 1 } }];
  sent = [];
  online = true;
  endByCity.mockClear();
  errorNetworkRetry.mockReset().mockResolvedValue(false);
  Object.assign(Common, {
    key: "K",
    token: "T",
    tools: { endByCity },
    isComponentFocused: { Main: true },
    errorNetworkRetry,
    isNoNetworkAlert: () => false,
    checkConnectivity: (on: () => unknown, off: () => unknown) => (online ? on() : off()),
  });
  vi.stubGlobal("fetch", async (url: string, { method, headers, body }: RequestInit) => {
    sent.push({
      url,
      method: String(method),
      authorization: new Headers(headers).get("Authorization"),
      body,
    });
    const answer = (answers.length > 1 ? answers.shift() : answers[0]) as Answer;
    if (answer === "silence") return new Promise(() => {});
    if (answer === "no answer") throw new TypeError("Failed to fetch");
    const { data = {}, status = 200 } = answer;
    return new Response(typeof data === "string" ? data : JSON.stringify(data), { status });
  });
});
afterEach(() => vi.useRealTimers());

/** The outcome of a request, with all time-outs run out. */
async function endOf(request: Partial<HttpRequest> = {}) {
  const end = httpRequest({ url: "/x", changes: false, ...request }).then(
    ({ data }) => ({ data }),
    ({ why, refusal }: RequestFailure) => ({ why, ...(refusal !== undefined && { refusal }) }),
  );
  await vi.runAllTimersAsync();
  return end;
}

const page = { data: "\n<html>Przerwa techniczna</html>" };

test.each<
  [what: string, answers: Answer[], wantsMore: boolean, attempts: number, asked: number, end: object]
>([
  ["a passing failure", [{ status: 500 }, "no answer", { data: 5 }], false, 3, 0, { data: 5 }],
  ["a failure that stays, declined", [{ status: 500 }], false, 3, 1, { why: "failed" }],
  ["a failure that stays, tried again and again", [{ status: 500 }], true, 18, 5, { why: "failed" }],
  ["silence", ["silence"], false, 3, 1, { why: "failed" }],
  ["a page that speaks of repairs", [page, { data: 5 }], false, 2, 0, { data: 5 }],
  ["no such address", [{ status: 404 }], true, 1, 0, { why: "failed" }],
  [
    "a refusal with a reason",
    [{ status: 500, data: { message: { content: "Nie" } } }],
    true,
    1,
    0,
    { why: "refused", refusal: "Nie" },
  ],
])("%s", async (_what, given, wantsMore, attempts, asked, end) => {
  answers = given;
  errorNetworkRetry.mockResolvedValue(wantsMore);
  expect(await endOf()).toEqual(end);
  expect(sent).toHaveLength(attempts);
  expect(errorNetworkRetry).toHaveBeenCalledTimes(asked);
});

test.each<[what: string, answer: Answer, why: string]>([
  ["silence", "silence", "in doubt"],
  ["a connection that broke", "no answer", "in doubt"],
  ["an error", { status: 500 }, "in doubt"],
  ["a page", page, "in doubt"],
  ["the word that there is no such thing", { status: 404 }, "failed"],
  ["an error in what was sent", { status: 422 }, "failed"],
])("after %s the city may have done what it was asked for, or not", async (_what, answer, why) => {
  answers = [answer];
  expect(await endOf({ changes: "once" })).toEqual({ why });
  expect(sent).toHaveLength(1);
  expect(await endOf({ changes: "again" })).toEqual({ why });
});

test("a request stays in doubt if a later attempt fails", async () => {
  answers = ["silence", { status: 404 }];
  expect(await endOf({ changes: "again" })).toEqual({ why: "in doubt" });
});

test("a refusal after an attempt without an answer stays in doubt", async () => {
  answers = ["silence", { data: { error: "Nie ma takiego upoważnienia" } }];
  const refusalIn = ({ error }: { error?: string }) => error;
  expect(await endOf({ changes: "again", refusalIn })).toEqual({ why: "in doubt" });
});

test("the session's token is sent only where it is needed, and never for a guest", async () => {
  await httpRequest({ url: "/list?type[]=a&type[]=b&q=x%26y", session: true });
  const body = { text: "a&b=c", list: ["ą", 2], none: undefined, empty: null };
  await httpRequest({ method: "POST", url: "/form", session: true, body, changes: false });
  await httpRequest({ method: "POST", url: "/record", isJson: true, body: { name: "x" }, changes: false });
  Common.token = undefined;
  await httpRequest({ url: "/guest", session: true });
  expect(sent).toEqual([
    { url: "/list?type[]=a&type[]=b&q=x%26y", method: "GET", authorization: "Bearer T", body: undefined },
    {
      url: "/form",
      method: "POST",
      authorization: "Bearer T",
      body: "text=a%26b%3Dc&list%5B0%5D=%C4%85&list%5B1%5D=2&empty=",
    },
    { url: "/record", method: "POST", authorization: null, body: '{"name":"x"}' },
    { url: "/guest", method: "GET", authorization: null, body: undefined },
  ]);
});

test("the phone keeps no answers and no cookies on its disk", async () => {
  const fetched = vi.spyOn(globalThis, "fetch");
  await httpRequest({ url: "/x", headers: { Accept: "text/plain" } });
  const headers = { Accept: "text/plain", "Cache-Control": "no-store" };
  expect(fetched.mock.calls[0]?.[1]).toMatchObject({ headers, credentials: "omit" });
});

test("Android learns which requests it mustn't repeat by itself", async () => {
  const fetched = vi.spyOn(globalThis, "fetch");
  await httpRequest({ url: "/coupon", changes: "once" });
  await httpRequest({ url: "/news" });
  const marks = fetched.mock.calls.map(([, init]) => new Headers(init?.headers).get("X-Once"));
  expect(marks).toEqual(["1", null]);
});

test("the city can end the session", async () => {
  answers = [{ data: { session_status: "-1", person: {} } }];
  expect(await endOf({ session: true })).toEqual({ why: "signed out" });
  expect(endByCity).toHaveBeenCalledOnce();
});

test("a guest reads the city's refusal instead of a message about the session", async () => {
  Common.key = undefined;
  answers = [{ status: 401, data: { message: { content: "Nieprawidłowe hasło" }, token: "logout" } }];
  expect(await endOf({ method: "POST" })).toEqual({ why: "refused", refusal: "Nieprawidłowe hasło" });
  expect(endByCity).not.toHaveBeenCalled();
});

test("a late reply to an earlier session doesn't end the current one", async () => {
  answers = [{ data: { session_status: -1 } }];
  const end = endOf({ session: true });
  Common.token = "T2";
  expect(await end).toEqual({ why: "signed out" });
  expect(endByCity).not.toHaveBeenCalled();
});

test("a refusal with a status of success fails with the city's reasons, and isn't repeated", async () => {
  const refusalIn = ({ info }: { info?: { error?: string } }) => info?.error;
  answers = [{ data: { info: { error: "Nie" } } }];
  expect(await endOf({ refusalIn })).toEqual({ why: "refused", refusal: "Nie" });
  expect(sent).toHaveLength(1);
  answers = [{ data: { info: { error: "" } } }];
  expect(await endOf({ refusalIn })).toEqual({ data: { info: { error: "" } } });
  answers = [{ data: { message: { type: "error", content: "Nie" } } }];
  expect(await endOf()).toEqual({ why: "refused", refusal: "Nie" });
  answers = [{ data: { message: { type: "error" } } }];
  expect(await endOf()).toEqual({ why: "failed" });
  answers = [{ data: { message: { type: "success", content: "Zapisano" } } }];
  expect(await endOf()).toMatchObject({ data: { message: { content: "Zapisano" } } });
  answers = [{ data: "Gotowe" }];
  expect(await endOf({ refusalIn: ({ done, ...fields }) => !done && fields })).toEqual({ data: "Gotowe" });
});

test("a request that isn't awaited any more asks no question", async () => {
  answers = ["no answer"];
  const cancelled = new AbortController();
  cancelled.abort();
  await endOf({ once: true });
  await endOf({ signal: cancelled.signal });
  expect(sent).toHaveLength(2);
  await endOf({ isLookedAt: () => false });
  await endOf({ isQuiet: true });
  // The user has gone to another screen.
  const left = endOf();
  Common.isComponentFocused = { Main: false, Weather: true };
  await left;
  expect(sent).toHaveLength(11);
  expect(errorNetworkRetry).not.toHaveBeenCalled();
});

test("a large request has more time", async () => {
  answers = ["silence"];
  const ended = vi.fn();
  httpRequest({ method: "POST", url: "/x", body: { photo: "A".repeat(1_000_000) }, changes: "once" }).catch(
    ended,
  );
  await vi.advanceTimersByTimeAsync(45_000);
  expect(ended).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(10_000);
  expect(ended).toHaveBeenCalled();
});

test("offline nothing is sent, and the request ends when the message is closed", async () => {
  online = false;
  let alert = true;
  Common.isNoNetworkAlert = () => alert;
  const ended = vi.fn();
  httpRequest({ url: "/x" }).catch(({ why }) => ended(why));
  await vi.advanceTimersByTimeAsync(5000);
  expect(ended).not.toHaveBeenCalled();
  alert = false;
  await vi.advanceTimersByTimeAsync(1000);
  expect(ended).toHaveBeenCalledWith("offline");
  expect(sent).toEqual([]);
});
