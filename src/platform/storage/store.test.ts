import { beforeEach, expect, test, vi } from "vitest";
import { orderedStore } from "./store";
import type { RawStore } from "./types";

const entries = new Map<string, string>();
const slowly = <T>(value: T) => new Promise<T>((done) => setTimeout(done, Math.random() * 5, value));
const raw: RawStore & { get: (key: string, ...rest: unknown[]) => Promise<string | null> } = {
  longest: 20,
  get: async (key, ...rest) => {
    // A phone's store takes further arguments for options.
    if (rest.length > 0) throw new Error("no options");
    return slowly(entries.get(key) ?? null);
  },
  set: async (key, value) => {
    await slowly(0);
    if (new TextEncoder().encode(value).length > 20 && !value.startsWith("\u0001"))
      throw new Error("too long");
    entries.set(key, value);
  },
  remove: async (key) => {
    await slowly(0);
    entries.delete(key);
  },
};

beforeEach(() => entries.clear());

test("a read sees earlier writes, even if they weren't awaited", async () => {
  const store = orderedStore(raw);
  store.set("PIN", "1234");
  store.set("PIN", "0007");
  expect(await store.get("PIN")).toBe("0007");
  store.remove("PIN");
  expect(await store.get("PIN")).toBeNull();
});

test("a long text comes back whole and leaves nothing behind", async () => {
  const store = orderedStore(raw);
  const long = "Zażółć gęślą jaźń 🚋 ".repeat(7);
  await store.set("READ", long);
  expect(await store.get("READ")).toBe(long);
  await store.set("READ", "1,2");
  expect([...entries]).toEqual([["READ", "1,2"]]);
});

test("a text for which there is no room leaves the old one, and no parts", async () => {
  const full = async (key: string, value: string) => {
    if (entries.size > 5) throw new Error("full");
    await raw.set(key, value);
  };
  const store = orderedStore({ ...raw, set: full });
  const old = "Zażółć gęślą jaźń";
  await store.set("READ", old);
  const before = [...entries];
  await expect(store.set("READ", old.repeat(9))).rejects.toThrow("full");
  expect([...entries]).toEqual(before);
  expect(await store.get("READ")).toBe(old);
});

test("changes build on each other, even if they weren't awaited", async () => {
  const store = orderedStore(raw);
  for (const id of ["1", "2", "3"]) store.change("FAVORITES", (ids) => `${ids ?? ""}${id}`);
  expect(await store.get("FAVORITES")).toBe("123");
});

test("a read that fails gives nothing, and the next operation still runs", async () => {
  const store = orderedStore({
    ...raw,
    get: vi.fn().mockRejectedValueOnce(new Error("locked")).mockResolvedValue("x"),
  });
  expect(await store.get("KEY")).toBeNull();
  expect(await store.get("KEY")).toBe("x");
});
