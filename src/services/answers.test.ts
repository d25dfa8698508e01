import { expect, test, vi } from "vitest";
import { answers, fetchAnswer } from "./answers";

vi.mock("@/platform/network", () => ({ onNetworkChange: () => () => {} }));

test.each([
  ["lacks what is read in it", { list: null }],
  ["is a page that speaks of repairs", "<html>Przerwa techniczna</html>"],
])("a reply that %s says that nothing came", async (_what, data) => {
  const read = ({ list = [] }: { list?: string[] }) => list.map((entry) => entry);
  const answer = fetchAnswer({
    queryKey: ["half a reply"],
    ask: async () => ({ status: 200, headers: {}, data: data as never }),
    read,
    alerts: ["LOGIN_NETWORK_FAILED_ERROR", "LOGIN_NETWORK_UKNOWN_ERROR"],
  });
  await expect(answer).rejects.toThrow("LOGIN_NETWORK_UKNOWN_ERROR");
  answers.clear();
});
