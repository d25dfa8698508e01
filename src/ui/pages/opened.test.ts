import { expect, test, vi } from "vitest";
import type { AlertKey } from "@/i18n";
import { answers } from "@/services/answers";
import { Opened } from "./opened";

vi.mock("@/platform/network", () => ({ onNetworkChange: () => () => {} }));

const [first, second] = ["first", "second"];

const asked = (id: number, answer: Promise<unknown>) => ({
  queryKey: ["stop", id],
  ask: async () => ({ status: 200, headers: {}, data: await answer }),
  read: (data: unknown) => data,
  alerts: ["FILLING_NETWORK_FAILED_ERROR", "FILLING_NETWORK_UKNOWN_ERROR"] as [AlertKey, AlertKey],
});

test("only the latest request opens something, and a failure changes nothing", async () => {
  const pages = new Opened<string>();
  let answer = (_: unknown) => {};
  const late = pages.openOnceThere(asked(1, new Promise((done) => (answer = done))), () => [first]);
  expect(pages.isBusy).toBe(true);
  await pages.openOnceThere(asked(2, Promise.resolve({})), () => [second]);
  answer({});
  await late;
  expect([pages.all, pages.isBusy]).toEqual([[second], false]);

  await expect(pages.openOnceThere(asked(3, Promise.reject(Error())), () => [])).rejects.toThrow(
    "FILLING_NETWORK_FAILED_ERROR",
  );
  expect([pages.all, pages.isBusy]).toEqual([[second], false]);

  const closed = pages.openOnceThere(asked(4, new Promise(() => {})), () => [first]);
  expect([pages.back(), pages.isBusy, pages.all]).toEqual([true, false, [second]]);
  expect([pages.back(), pages.back()]).toEqual([true, false]);
  await closed;
});

test.each([
  ["begins", () => answers.cancelQueries()],
  ["ends", () => answers.resetQueries()],
])("what is on its way opens also when a session %s", async (_, change) => {
  const pages = new Opened<string>();
  const replies = [new Promise(() => {}), Promise.resolve({})];
  const question = asked(5, Promise.resolve());
  const ask = async () => ({ status: 200, headers: {}, data: await replies.shift() });
  const opened = pages.openOnceThere({ ...question, ask }, () => [first]);
  await change();
  await opened;
  expect([pages.all, pages.isBusy]).toEqual([[first], false]);
  answers.clear();
});
