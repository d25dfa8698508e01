import { expect, test, vi } from "vitest";
import { Common } from "@/common";
import { langDefault, langs, makeTranslator, withTexts } from "@/i18n";

import { ask, deliver } from "./ask";
import { type Reply, RequestFailure } from "./http";
import { endedSession } from "./http/result";

const [, ukrainian = langDefault] = langs;
const t = makeTranslator("auth", (await withTexts(ukrainian)).text);
const { text } = t.in("alerts");

const reply = (data: unknown, status = 200): Reply => ({ status, headers: {}, data });
const failure = (status: number | undefined, refusal?: unknown) =>
  Object.assign(new RequestFailure("", status ? reply({}, status) : undefined), { refusal });
/** The same ends of a request that was to change something. */
const sent = (end: object) => Object.assign(end, { changes: true });

const FAILED = "CONTACT_NETWORK_FAILED_ERROR";
const NOTHING = "LOGIN_NETWORK_UKNOWN_ERROR";
const IN_DOUBT = { why: "in doubt", alert: text("NETWORK_MAY_HAVE_ARRIVED") };

test.each<[what: string, end: object | false | "timeout", outcome: object]>([
  ["a reply", reply({ id: 5 }), { data: 5 }],
  ["a reply without what was wanted", reply({}), { why: "failed", alert: text(NOTHING) }],
  ["a reply that is nothing at all", reply(null), { why: "failed", alert: text(NOTHING) }],
  ["no network", false, { why: "offline", alert: text(FAILED) }],
  ["a page that speaks of repairs", reply("\n<html>Przerwa"), { why: "failed", alert: text(NOTHING) }],
  ["silence", "timeout", { why: "failed", alert: text(NOTHING) }],
  ["a connection that broke", failure(undefined), { why: "failed", alert: text(FAILED) }],
  ["an error without a word", failure(500), { why: "failed", alert: text(FAILED) }],
  ["a reply without what was wanted, to what was sent", sent(reply({})), IN_DOUBT],
  ["a page in answer to what was sent", sent(reply("<html>Przerwa")), IN_DOUBT],
  ["nothing at all in answer to what was sent", sent(reply("")), IN_DOUBT],
  ["a connection that broke after something was sent", sent(failure(undefined)), IN_DOUBT],
  ["an error after something was sent", sent(failure(500)), IN_DOUBT],
  ["no such thing to change", sent(failure(404)), { why: "failed", alert: text(FAILED) }],
  ["a reply that says no", sent(reply({ id: null })), { why: "failed", alert: text(NOTHING) }],
  ["a session that has ended", endedSession(reply({})), { why: "signed out", alert: undefined }],
  [
    "a refusal in words",
    failure(400, "Osoba już istnieje"),
    { why: "refused", alert: "Така особа вже існує", errors: {} },
  ],
  [
    "a refusal by field, each in its own shape",
    failure(400, { email: ["Osoba już istnieje", "Brak uprawnień."], pesel: [["Źle"]], phone: "" }),
    {
      why: "refused",
      alert: "Така особа вже існує\nНемає прав доступу.\nŹle",
      errors: { email: "Така особа вже існує\nНемає прав доступу.", pesel: "Źle" },
    },
  ],
])("%s", async (_what, end, outcome) => {
  const request = end instanceof Error ? Promise.reject(end) : Promise.resolve(end as Reply);
  const became = await ask(t, request, [FAILED, NOTHING], ({ id }: { id?: number }) => id);
  expect(became.problem ?? became).toMatchObject(outcome);
});

test("what is in doubt is looked for, and sent again only if the city hasn't got it", async () => {
  let found: number | null | undefined;
  const send = vi.fn(async () => Promise.reject(sent(failure(500))));
  const letter = () => deliver(t, { what: "letter", send, alerts: [FAILED], find: async () => found });

  expect((await letter()).problem).toMatchObject(IN_DOUBT);
  expect((await letter()).problem).toMatchObject(IN_DOUBT);
  expect(send).toHaveBeenCalledTimes(1);
  found = null;
  expect((await letter()).problem).toMatchObject({ why: "failed", alert: text(FAILED) });
  expect(send).toHaveBeenCalledTimes(2);
  found = 5;
  expect(await letter()).toEqual({ data: 5 });
  expect(send).toHaveBeenCalledTimes(2);
  // It is settled: the next letter is another one.
  await letter();
  expect(send).toHaveBeenCalledTimes(3);
});

test("what became of one person's request isn't told to the next one", async () => {
  Common.user_id = "1";
  const refused = ask(t, Promise.reject(failure(400, "Osoba już istnieje")), [FAILED]);
  const done = ask(t, Promise.resolve(reply({ id: 5 })), [FAILED]);
  Common.user_id = "2";
  for (const { data, problem } of [await refused, await done]) {
    expect(data).toBeUndefined();
    expect(problem).toMatchObject({ why: "signed out", alert: undefined });
  }
  // Whoever has only signed out wants to know.
  const letter = ask(t, Promise.resolve(reply({ id: 5 })), [FAILED]);
  Common.user_id = undefined;
  expect(await letter).toEqual({ data: { id: 5 } });
});
