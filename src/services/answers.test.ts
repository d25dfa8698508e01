import { expect, test, vi } from "vitest";
import { fetchAnswer, Refusal } from "./answers";

vi.mock("@/platform/network", () => ({ onNetworkChange: () => () => {} }));

const FAILED = "FILLING_NETWORK_FAILED_ERROR";
const NOTHING = "FILLING_NETWORK_UKNOWN_ERROR";

test.each<[what: string, data: unknown, error: string]>([
  ["a reply without what was wanted", { rows: [] }, NOTHING],
  ["a reply of another kind", { rows: null }, NOTHING],
  ["a page in place of an answer", "<html>", NOTHING],
  ["a refusal in words", { rows: [], message: "Brak dostępu" }, "Brak dostępu"],
])("why there is no answer: %s", async (what, data, error) => {
  const read = ({ rows, message }: { rows: string[]; message?: string }) => {
    if (message) throw new Refusal(message);
    return rows.map((row) => row.trim())[0];
  };
  const ask = async () => ({ status: 200, headers: {}, data: data as { rows: string[] } });
  await expect(fetchAnswer({ queryKey: [what], ask, read, alerts: [FAILED, NOTHING] })).rejects.toThrow(
    error,
  );
});
