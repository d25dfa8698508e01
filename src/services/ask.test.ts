import { expect, test } from "vitest";
import { Common } from "@/common";
import { langDefault, langs, makeTranslator, withTexts } from "@/i18n";

import { ask } from "./ask";
import { type Reply, RequestFailure } from "./http";
import { endedSession } from "./http/result";

const [, ukrainian = langDefault] = langs;
const t = makeTranslator("auth", (await withTexts(ukrainian)).text);
const { text } = t.in("alerts");

const reply = (data: unknown, status = 200): Reply => ({ status, headers: {}, data });
const failure = (status: number | undefined, refusal?: unknown) =>
  Object.assign(new RequestFailure("", status ? reply({}, status) : undefined), { refusal });

const FAILED = "CONTACT_NETWORK_FAILED_ERROR";
const NOTHING = "LOGIN_NETWORK_UKNOWN_ERROR";

test.each<[what: string, end: object | false | "timeout", outcome: object]>([
  ["a reply", reply({ id: 5 }), { data: 5 }],
  ["a reply without what was wanted", reply({}), { why: "failed", alert: text(NOTHING) }],
  ["a reply that is nothing at all", reply(null), { why: "failed", alert: text(NOTHING) }],
  ["no network", false, { why: "offline", alert: text(FAILED) }],
  ["silence", "timeout", { why: "unanswered", alert: text("NETWORK_MAY_HAVE_ARRIVED") }],
  ["a connection that broke", failure(undefined), { why: "unanswered" }],
  ["a gateway that has given up", failure(504), { why: "unanswered" }],
  ["an error without a word", failure(500), { why: "failed", alert: text(FAILED) }],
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
  const sent = await ask(t, request, [FAILED, NOTHING], ({ id }: { id?: number }) => id);
  expect(sent.problem ?? sent).toMatchObject(outcome);
});

test("a page that speaks of repairs isn't an answer", async () => {
  const { problem } = await ask(t, Promise.resolve(reply("\n<html>Przerwa techniczna</html>")), [FAILED]);
  expect(problem).toMatchObject({ why: "failed", alert: text(FAILED) });
});

test("who has only asked something is told to try again after a silence", async () => {
  const { problem } = await ask(t, Promise.resolve("timeout"), [FAILED, FAILED, NOTHING]);
  expect(problem?.alert).toBe(text(NOTHING));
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
