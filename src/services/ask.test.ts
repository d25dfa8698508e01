import { expect, test, vi } from "vitest";
import { Common } from "@/common";
import { langDefault, langs, makeTranslator, withTexts } from "@/i18n";

import { ask, deliver } from "./ask";
import type { Doubt } from "./drafts";
import { type Reply, RequestFailure } from "./http";

const [, ukrainian = langDefault] = langs;
const t = makeTranslator("auth", (await withTexts(ukrainian)).text);
const { text } = t.in("alerts");

const reply = (data: unknown, changes = false): Reply => ({ status: 200, headers: {}, data, changes });

const refusal = (words: unknown) => new RequestFailure("refused", undefined, words);

const FAILED = "CONTACT_NETWORK_FAILED_ERROR";
const NOTHING = "LOGIN_NETWORK_UKNOWN_ERROR";
const IN_DOUBT = { why: "in doubt", alert: text("NETWORK_MAY_HAVE_ARRIVED") };

test.each<[what: string, end: object, outcome: object]>([
  ["a reply", reply({ id: 5 }), { data: 5 }],
  ["a reply without what was wanted", reply({}), { why: "failed", alert: text(NOTHING) }],
  ["a reply that is nothing at all", reply(null), { why: "failed", alert: text(NOTHING) }],
  ["a reply without what was wanted, to what was sent", reply({}, true), IN_DOUBT],
  ["a reply that says no", reply({ id: null }, true), { why: "failed", alert: text(NOTHING) }],
  ["no network", new RequestFailure("offline"), { why: "offline", alert: text(FAILED) }],
  ["a failure", new RequestFailure("failed"), { why: "failed", alert: text(FAILED) }],
  ["a silence in which something may have been done", new RequestFailure("in doubt"), IN_DOUBT],
  ["a session that has ended", new RequestFailure("signed out"), { why: "signed out", alert: undefined }],
  [
    "a refusal in words",
    refusal("Osoba już istnieje"),
    { why: "refused", alert: "Така особа вже існує", errors: {} },
  ],
  [
    "a refusal by field, each in its own shape",
    refusal({ email: ["Osoba już istnieje", "Brak uprawnień."], pesel: [["Źle"]], phone: "" }),
    {
      why: "refused",
      alert: "Така особа вже існує\nНемає прав доступу.\nŹle",
      errors: { email: "Така особа вже існує\nНемає прав доступу.", pesel: "Źle" },
    },
  ],
])("%s", async (_what, end, outcome) => {
  const request = end instanceof Error ? Promise.reject(end) : Promise.resolve(end as Reply);
  const became = await ask(t, request, [FAILED, NOTHING], (reply: { id?: number } | null) => reply?.id);
  expect(became.problem ?? became).toMatchObject(outcome);
});

const unanswered = new RequestFailure("in doubt");
const failed = new RequestFailure("in doubt", reply(""));

test.each<[what: string, found: number | null | undefined, outcome: object]>([
  ["has it", 5, { data: 5 }],
  ["doesn't have it", null, { why: "failed", alert: text(FAILED) }],
  ["can't tell", undefined, IN_DOUBT],
])("in doubt, the city is asked: it %s", async (_what, found, outcome) => {
  const send = () => Promise.reject(failed);
  const became = await deliver(t, { what: "Vote", send, alerts: [FAILED], find: async () => found });
  expect(became.problem ?? became).toMatchObject(outcome);
});

test("after a silence, the city may still be at work on it", async () => {
  vi.useFakeTimers();
  let found: number | null = null;
  const kept: Doubt[] = [];
  const register = () => {
    const asked = { send: () => Promise.reject(unanswered), alerts: [FAILED] as const, clue: "600" };
    const keep = (doubt: Doubt) => void kept.push(doubt);
    return deliver(t, { ...asked, find: async (_, clue) => clue === "600" && found, keep });
  };
  const late = register();
  await vi.advanceTimersByTimeAsync(20_000);
  found = 5;
  await vi.advanceTimersByTimeAsync(5000);
  expect(await late).toEqual({ data: 5 });
  found = null;
  const never = register();
  await vi.advanceTimersByTimeAsync(35_000);
  expect((await never).problem).toMatchObject({ why: "failed", alert: text(FAILED) });
  // A new password is looked up by signing in: not again and again.
  const find = vi.fn(async () => null);
  const asked = { send: () => Promise.reject(unanswered), alerts: [FAILED] as const, find };
  const password = deliver(t, { ...asked, doubtAlert: "PASSWORD_MAY_HAVE_CHANGED" });
  await vi.advanceTimersByTimeAsync(35_000);
  expect((await password).problem?.why).toBe("failed");
  expect(find).toHaveBeenCalledTimes(2);
  // After a restart, the form can go on asking.
  expect(kept).toMatchObject([{ clue: "600" }, { clue: "600" }]);
  vi.useRealTimers();
});

test.each<[why: string, how: string, send: () => Promise<Reply<{ id: number | null }>>]>([
  ["refused", "in words", () => Promise.reject(refusal("Osoba już istnieje"))],
  ["failed", "by a status", async () => reply({ id: null }, true)],
])(
  "a button isn't called %s if the city says no %s because it has done it already",
  async (why, _how, send) => {
    const remove = (found: number | null | undefined) =>
      deliver(t, { what: "Vote", send, alerts: [FAILED], read: ({ id }) => id, find: async () => found });
    expect(await remove(5)).toEqual({ data: 5 });
    for (const found of [null, undefined]) expect((await remove(found)).problem?.why).toBe(why);
  },
);

test("the result of a request isn't shown to the next user", async () => {
  Common.user_id = "1";
  const refused = ask(t, Promise.reject(refusal("Osoba już istnieje")), [FAILED]);
  const done = ask(t, Promise.resolve(reply({ id: 5 })), [FAILED]);
  Common.user_id = "2";
  for (const { data, problem } of [await refused, await done]) {
    expect(data).toBeUndefined();
    expect(problem).toMatchObject({ why: "signed out", alert: undefined });
  }
  // After a sign-out without a new user, the result still shows.
  const letter = ask(t, Promise.resolve(reply({ id: 5 })), [FAILED]);
  Common.user_id = undefined;
  expect(await letter).toEqual({ data: { id: 5 } });
});
