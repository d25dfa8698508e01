import { afterAll, beforeAll, beforeEach, expect, test, vi } from "vitest";
import { Common, settings } from "@/common";
import { City } from "../../../city/city";
import { translateEncrypted, translateTexts } from ".";

let city: City;
const realApi = settings.api;

beforeAll(async () => {
  city = await City.open();
  Object.assign(settings, { api: `${city.url}/api` });
  Object.assign(Common, {
    checkConnectivity: (online: () => unknown) => online(),
    errorNetworkRetry: async () => false,
    isComponentFocused: { Letter: true },
  });
});
afterAll(() => {
  city.close();
  Object.assign(settings, { api: realApi });
});
beforeEach(() => {
  city.faults = [];
  city.journal.length = 0;
});

const sent = () => city.received("/api/translate").map(({ body }) => body as Record<string, string>);

test("a text is encrypted on its way, and comes back translated", async () => {
  for (let time = 0; time < 2; time++)
    expect(await translateEncrypted("ua", "Zażółć gęślą jaźń", 1)).toMatch(/^[Ѐ-ӿ ]+$/);
  const [first, second] = sent();
  expect(first).toMatchObject({ content2: expect.stringMatching(/^[0-9a-f]{16}$/), mode: "1", lang: "ua" });
  expect(first?.content).not.toBe(second?.content);
  expect(JSON.stringify(city.journal)).not.toContain("Zażółć");
});

test("many texts need one request, and equal ones are sent once", async () => {
  const texts = { name: "Most", descr: "Zamknięty", again: "Most", none: null };
  const { name, descr, ...others } = await translateTexts("ua", texts);
  expect(name).toMatch(/^[Ѐ-ӿ]+$/);
  expect(descr).not.toBe(name);
  expect(others).toEqual({ again: name });
  expect(sent()).toHaveLength(1);
  expect(await translateTexts("ua", { name: "" })).toEqual({});
  expect(sent()).toHaveLength(1);
});

test("only the translation of the user's own text asks whether to try again, and fails without it", async () => {
  city.faults = [{ path: "/api/translate", status: 500 }];
  const asked = vi.spyOn(Common, "errorNetworkRetry");
  expect(await translateTexts("ua", { name: "Most" })).toEqual({});
  expect(sent()).toHaveLength(Common.networkRetries);
  expect(asked).not.toHaveBeenCalled();
  await expect(translateTexts("pl", { name: "Міст" }, "ua")).rejects.toThrow();
  expect(asked).toHaveBeenCalledOnce();
});

test.each([
  ["no result", 200, { result: "AAAAA" }],
  ["a refusal", 500, { message: { content: "Nie" } }],
])("texts stay as they are after %s", async (_what, status, body) => {
  city.faults = [{ path: "/api/translate", status, body }];
  expect(await translateTexts("ua", { name: "Most" })).toEqual({});
});
