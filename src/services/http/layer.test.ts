import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Common } from "@/common";
import { httpGet, httpPost, replyData } from ".";

type Answer = { status?: number; data?: unknown } | "silence" | "no answer";

/** What the server does, attempt after attempt; the last goes on. */
let answers: Answer[];
let sent: { url: string; method: string; authorization: string | null; body?: unknown }[];
let online: boolean;
const endByCity = vi.fn();

beforeEach(() => {
  vi.useFakeTimers();
  answers = [{ data: { ok: 1 } }];
  sent = [];
  online = true;
  endByCity.mockClear();
  Object.assign(Common, {
    key: "K",
    token: "T",
    tools: { endByCity },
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
    return Response.json(answer.data ?? {}, { status: answer.status ?? 200 });
  });
});
afterEach(() => vi.useRealTimers());

/** How a call ends, with all its time-outs run out. */
async function outcome(call: Promise<unknown>) {
  const end = call.catch((error) => ({ failedWith: error.response?.status ?? "nothing" }));
  await vi.runAllTimersAsync();
  return end;
}

const yes = vi.fn(async () => true);
const no = vi.fn(async () => false);

const refusal = { status: 500, data: { message: { content: "Nie" } } };

test.each<[what: string, answers: Answer[], ask: typeof yes, attempts: number, asked: number, ends: unknown]>(
  [
    [
      "a passing failure",
      [{ status: 500 }, "no answer", { data: 5 }],
      no,
      3,
      0,
      expect.objectContaining({ data: 5 }),
    ],
    ["a failure that stays, declined", [{ status: 500 }], no, 3, 1, { failedWith: 500 }],
    ["a failure that stays, tried again and again", [{ status: 500 }], yes, 18, 5, { failedWith: 500 }],
    ["silence", ["silence"], no, 3, 1, "timeout"],
    ["silence, then failures", ["silence", "no answer"], no, 3, 1, { failedWith: "nothing" }],
    ["no such address", [{ status: 404 }], yes, 1, 0, { failedWith: 404 }],
    ["a refusal with a reason", [refusal], yes, 1, 0, { failedWith: 500 }],
  ],
)("%s", async (_what, given, ask, attempts, asked, ends) => {
  answers = given;
  ask.mockClear();
  const onNoRetriesLeft = vi.fn();
  expect(await outcome(httpGet("/x", false, 3, ask, false, { onNoRetriesLeft }))).toEqual(ends);
  expect(sent).toHaveLength(attempts);
  expect(ask).toHaveBeenCalledTimes(asked);
  expect(onNoRetriesLeft).toHaveBeenCalledTimes(asked > 0 ? 1 : 0);
});

test("the session's mark becomes the bearer token and never leaves the phone", async () => {
  await httpGet("/list?besrv=0&force_key=1&type[]=a&type[]=b&q=x%26y");
  await httpPost("/form", { force_key: "K", text: "a&b=c", list: ["ą", 2], none: undefined, empty: null });
  await httpPost("/record", { force_key: 1, name: "x" }, 1, false, false, { bypassData: true });
  await httpPost("/public", { auth: true, debug: 1 });
  expect(sent).toEqual([
    {
      url: "/list?besrv=0&type[]=a&type[]=b&q=x%26y",
      method: "GET",
      authorization: "Bearer T",
      body: undefined,
    },
    {
      url: "/form",
      method: "POST",
      authorization: "Bearer T",
      body: "text=a%26b%3Dc&list%5B0%5D=%C4%85&list%5B1%5D=2&empty=",
    },
    { url: "/record", method: "POST", authorization: "Bearer T", body: '{"name":"x"}' },
    { url: "/public", method: "POST", authorization: null, body: "auth=true&besrv=1" },
  ]);
});

test("a session that the city has ended is over and gives nothing", async () => {
  answers = [{ data: { session_status: "-1", person: {} } }];
  const result = await httpGet("/cards/person?force_key=1");
  expect(replyData(result)).toBeUndefined();
  expect(result).toMatchObject({ status: 200, data: {} });
  expect(endByCity).toHaveBeenCalledOnce();
});

test("a guest, who has no session to end, hears why the city refuses", async () => {
  Common.key = undefined;
  answers = [{ status: 401, data: { message: { content: "Nieprawidłowe hasło" }, token: "logout" } }];
  await expect(httpPost("/login")).rejects.toMatchObject({ refusal: "Nieprawidłowe hasło" });
  expect(endByCity).not.toHaveBeenCalled();
});

test("what a late reply says of an earlier session doesn't end the next one", async () => {
  answers = [{ data: { session_status: "-1" } }];
  const call = httpGet("/cards/person?force_key=1");
  Common.token = "T2";
  await call;
  expect(endByCity).not.toHaveBeenCalled();
});

test("a refusal that comes as if all were well fails, with the city's reasons, and isn't repeated", async () => {
  const options = { refusalIn: ({ info }: { info?: { error?: string } }) => info?.error };
  answers = [{ data: { info: { error: "Nie" } } }];
  await expect(httpGet("/x", false, 3, yes, false, options)).rejects.toMatchObject({ refusal: "Nie" });
  expect(sent).toHaveLength(1);
  answers = [{ data: { info: { error: "" } } }];
  expect(replyData(await httpGet("/x", false, 3, yes, false, options))).toBeDefined();
  // Not letter by letter.
  const byField = { refusalIn: ({ done, ...fields }: { done?: boolean }) => !done && fields };
  answers = [{ data: "<html>Przerwa" }];
  expect(replyData(await httpGet("/x", false, 3, yes, false, byField))).toBe("<html>Przerwa");
});

test("what is sent once, or awaited by nobody, isn't repeated, and nobody is asked", async () => {
  answers = ["no answer"];
  yes.mockClear();
  const nobody = new AbortController();
  nobody.abort();
  await outcome(httpGet("/x", false, 3, yes, false, { once: true }));
  await outcome(httpGet("/x", false, 3, yes, false, { signal: nobody.signal }));
  expect(sent).toHaveLength(2);
  await outcome(httpGet("/x", false, 3, yes, false, { isLookedAt: () => false }));
  expect(sent).toHaveLength(5);
  expect(yes).not.toHaveBeenCalled();
});

test("offline nothing is sent, and the call ends when the message about it is gone", async () => {
  online = false;
  let alert = true;
  Common.isNoNetworkAlert = () => alert;
  const ended = vi.fn();
  httpGet("/x").then(ended);
  await vi.advanceTimersByTimeAsync(5000);
  expect(ended).not.toHaveBeenCalled();
  alert = false;
  await vi.advanceTimersByTimeAsync(1000);
  expect(ended).toHaveBeenCalledWith(false);
  expect(sent).toEqual([]);
});
