import { expect, test, vi } from "vitest";
import type { AlertKey } from "@/i18n";
import { answers } from "@/services/answers";
import type { View } from "./views";
import { Views } from "./views-store";

vi.mock("@/platform/network", () => ({ onNetworkChange: () => () => {} }));

const first: View = { kind: "filters" };
const second: View = { kind: "planner" };

const asked = (id: number, answer: Promise<unknown>) => ({
  queryKey: ["stop", id],
  ask: async () => ({ status: 200, headers: {}, data: await answer }),
  read: (data: unknown) => data,
  alerts: ["FILLING_NETWORK_FAILED_ERROR", "FILLING_NETWORK_UKNOWN_ERROR"] as [AlertKey, AlertKey],
});

test("only the newest wish opens something, and a failure leaves all as it was", async () => {
  const views = new Views();
  let answer = (_: unknown) => {};
  const late = views.openOnceThere(asked(1, new Promise((done) => (answer = done))), () => [first]);
  expect(views.isBusy).toBe(true);
  await views.openOnceThere(asked(2, Promise.resolve({})), () => [second]);
  answer({});
  await late;
  expect([views.all, views.isBusy]).toEqual([[second], false]);

  await expect(views.openOnceThere(asked(3, Promise.reject(Error())), () => [])).rejects.toThrow(
    "FILLING_NETWORK_FAILED_ERROR",
  );
  expect([views.all, views.isBusy]).toEqual([[second], false]);

  const closed = views.openOnceThere(asked(4, new Promise(() => {})), () => [first]);
  expect([views.back(), views.isBusy, views.all]).toEqual([true, false, [second]]);
  expect([views.back(), views.back()]).toEqual([true, false]);
  await closed;
});

test.each([
  ["begins", () => answers.cancelQueries()],
  ["ends", () => answers.resetQueries()],
])("what is on its way opens also when a session %s", async (_, change) => {
  const views = new Views();
  const replies = [new Promise(() => {}), Promise.resolve({})];
  const question = asked(5, Promise.resolve());
  const ask = async () => ({ status: 200, headers: {}, data: await replies.shift() });
  const opened = views.openOnceThere({ ...question, ask }, () => [first]);
  await change();
  await opened;
  expect([views.all, views.isBusy]).toEqual([[first], false]);
  answers.clear();
});
