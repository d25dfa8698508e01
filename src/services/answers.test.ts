import { expect, test, vi } from "vitest";
import { answers, fetchAnswer } from "./answers";

vi.mock("@/platform/network", () => ({ onNetworkChange: () => () => {} }));

test("a reply that lacks what is read in it says that nothing came", async () => {
  const read = ({ list }: { list: string[] }) => list.map((entry) => entry);
  const ask = async () => ({ status: 200, headers: {}, data: { list: null as never } });
  const answer = fetchAnswer({
    queryKey: ["half a reply"],
    ask,
    read,
    alerts: ["LOGIN_NETWORK_FAILED_ERROR", "LOGIN_NETWORK_UKNOWN_ERROR"],
  });
  await expect(answer).rejects.toThrow("LOGIN_NETWORK_UKNOWN_ERROR");
  answers.clear();
});
