import { expect, test, vi } from "vitest";
import { Common } from "@/common";
import { langDefault, langs, makeTranslator, withTexts } from "@/i18n";

import { ask, deliver, unclear } from "./ask";
import type { Doubt } from "./drafts";
import { type Reply, RequestFailure } from "./http";
import { announce } from "./session/moments";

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

test("after a doubt the city is asked first, and the request repeated only if the city doesn't have it", async () => {
  let found: number | null | undefined;
  const send = vi.fn(async () => Promise.reject(new RequestFailure("in doubt")));
  const letter = () => deliver(t, { what: "Letter", send, alerts: [FAILED], find: async () => found });

  expect((await letter()).problem).toMatchObject(IN_DOUBT);
  expect((await letter()).problem).toMatchObject(IN_DOUBT);
  expect(send).toHaveBeenCalledTimes(1);
  found = null;
  expect((await letter()).problem).toMatchObject({ why: "failed", alert: text(FAILED) });
  expect(send).toHaveBeenCalledTimes(2);
  found = 5;
  expect(await letter()).toEqual({ data: 5 });
  expect(send).toHaveBeenCalledTimes(2);
  // The doubt is settled, so the next letter is sent at once.
  await letter();
  expect(send).toHaveBeenCalledTimes(3);
});

test("a settled failure leaves no doubt, and each attempt is looked for by its own clue", async () => {
  const form: { doubt?: Doubt } = {};
  const asked: unknown[] = [];
  const register = (clue: string, end: Error, found?: number | null) =>
    deliver(t, {
      what: form,
      clue,
      send: () => Promise.reject(end),
      alerts: [FAILED],
      find: async (_, clue) => {
        asked.push(clue);
        return found;
      },
    });
  const unanswered = new RequestFailure("in doubt");
  expect((await register("600", unanswered, null)).problem).toMatchObject({ alert: text(FAILED) });
  expect(form.doubt).toBeUndefined();
  expect(await register("700", unanswered, 5)).toEqual({ data: 5 });
  expect(asked).toEqual(["600", "700"]);
  // At the end of a session, it may have arrived.
  await register("800", new RequestFailure("signed out"));
  expect(form.doubt).toMatchObject({ clue: "800" });
  // The city can't be asked. That doesn't keep the form closed for ever.
  expect((await register("900", unanswered)).problem).toMatchObject(IN_DOUBT);
  expect(form.doubt).toBeDefined();
  Object.assign(form.doubt ?? {}, { since: Date.now() - 2 * 60 * 60_000 });
  expect((await register("900", unanswered)).problem).toMatchObject(IN_DOUBT);
  expect(form.doubt).toBeUndefined();
});

test("where the city can't tell, the user is warned once, and the next attempt sends", async () => {
  const send = vi.fn(async () => Promise.reject(new RequestFailure("in doubt")));
  const visit = () => deliver(t, { what: "Reservation", send, alerts: [FAILED], find: async () => unclear });
  expect((await visit()).problem).toMatchObject(IN_DOUBT);
  expect(send).toHaveBeenCalledTimes(1);
  expect((await visit()).problem).toMatchObject(IN_DOUBT);
  expect(send).toHaveBeenCalledTimes(2);
});

test("a button that is refused because the city has done it already isn't called refused", async () => {
  const remove = (found: number | null | undefined) =>
    deliver(t, {
      what: "Vote",
      send: () => Promise.reject(refusal("Osoba już istnieje")),
      alerts: [FAILED],
      find: async () => found,
    });
  expect(await remove(5)).toEqual({ data: 5 });
  for (const found of [null, undefined]) expect((await remove(found)).problem?.why).toBe("refused");
});

test("what is in doubt about one person's button isn't about the next one's", async () => {
  const send = vi.fn(async () => Promise.reject(new RequestFailure("in doubt")));
  let answer = (_: undefined) => {};
  const late = new Promise<undefined>((done) => {
    answer = done;
  });
  const vote = (find: () => Promise<number | undefined>) =>
    deliver(t, { what: "Vote", send, alerts: [FAILED], find });
  const first = vote(() => late);
  await vi.waitFor(() => expect(send).toHaveBeenCalledTimes(1));
  announce("ends");
  answer(undefined);
  await first;
  expect(await vote(async () => 5)).toEqual({ data: 5 });
  expect(send).toHaveBeenCalledTimes(2);
});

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
