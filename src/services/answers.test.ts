import { QueryObserver } from "@tanstack/react-query";
import { expect, test, vi } from "vitest";
import { answers, fetchAnswer } from "./answers";
import type { Reply, RequestOptions } from "./http";
import { list, record, text } from "./replies";

const FAILED = "LOGIN_NETWORK_FAILED_ERROR";

vi.mock("@/platform/network", () => ({ onNetworkChange: () => () => {} }));

test("a reply without the expected record counts as no answer", async () => {
  const answer = fetchAnswer({
    queryKey: ["half a reply"],
    ask: async () => ({ status: 200, headers: {}, data: {} }),
    read: record({ list: list(text) }),
    alerts: ["LOGIN_NETWORK_FAILED_ERROR", "LOGIN_NETWORK_UKNOWN_ERROR"],
  });
  await expect(answer).rejects.toThrow("LOGIN_NETWORK_UKNOWN_ERROR");
  answers.clear();
});

test.each([0, false])("%s is an answer", async (data) => {
  const ask = async () => ({ status: 200, headers: {}, data });
  expect(await fetchAnswer({ queryKey: ["left"], ask, read: (left) => left, alerts: [FAILED, FAILED] })).toBe(
    data,
  );
  answers.clear();
});

test("an awaited answer comes even if the page that shows it has closed", async () => {
  const queryKey = ["plates"];
  let reply = (_: unknown) => {};
  const ask = ({ signal }: RequestOptions) =>
    new Promise<Reply>((done, fail) => {
      reply = (data) => done({ status: 200, headers: {}, data });
      signal?.addEventListener("abort", () => fail(new Error("Aborted")));
    });
  const closePage = new QueryObserver(answers, { queryKey, enabled: false }).subscribe(() => {});
  const plates = fetchAnswer({ queryKey, ask, read: (data) => data, alerts: [FAILED, FAILED] });
  closePage();
  reply(["GD12345"]);
  expect(await plates).toEqual(["GD12345"]);
  answers.clear();
});

test("onAnswer hears of each answer once, whoever waits for it, and neither of a kept one nor of a failure", async () => {
  let data: object = { name: "Anna" };
  const onAnswer = vi.fn();
  const question = {
    queryKey: ["member"],
    staleTime: 60_000,
    ask: async () => ({ status: 200, headers: {}, data }),
    read: record({ name: text }),
    onAnswer,
    alerts: [FAILED, FAILED] as [typeof FAILED, typeof FAILED],
  };
  await Promise.all([fetchAnswer(question), fetchAnswer(question)]);
  await fetchAnswer(question);
  data = [1];
  await expect(fetchAnswer({ ...question, staleTime: 0 })).rejects.toThrow(FAILED);
  expect(onAnswer.mock.calls).toEqual([[{ name: "Anna" }]]);
  answers.clear();
});
