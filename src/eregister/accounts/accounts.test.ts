import { expect, test, vi } from "vitest";
import { linkAccount, readAccounts, unlinkAccount } from "./accounts";

const entries = vi.hoisted(() => new Map<string, string>());
const get = vi.hoisted(() => vi.fn(async (key: string) => entries.get(key) ?? null));
vi.mock("@/platform/storage/raw", () => {
  const raw = {
    longest: 2_000,
    get,
    set: async (key: string, value: string) => void entries.set(key, value),
    remove: async (key: string) => void entries.delete(key),
  };
  return { rawSecure: raw, rawPlain: raw };
});

const link = (Id: number, FirstName: string) =>
  linkAccount(7, { Id, FirstName, GroupId: 5 }, { token: "a b" });
const names = async () => (await readAccounts(7)).map(({ firstname }) => firstname);

test("linking an account while the others can't be read doesn't lose them", async () => {
  await link(1, "Maja");
  await link(2, "Antoni");
  await link(1, "Maja Anna");
  expect(await names()).toEqual(["Maja Anna", "Antoni"]);
  const read = get.getMockImplementation();
  get.mockRejectedValue(new Error("The phone's keys are busy"));
  await expect(link(3, "Ola")).rejects.toThrow();
  get.mockImplementation(read as typeof get);
  expect(await names()).toEqual(["Maja Anna", "Antoni"]);
  await unlinkAccount(7, "1");
  expect(await names()).toEqual(["Antoni"]);
});
