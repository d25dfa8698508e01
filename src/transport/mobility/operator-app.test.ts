import { beforeEach, expect, test, vi } from "vitest";
import { openApp } from "@/platform/apps";
import { openLink } from "@/services/links";
import { openOperatorApp } from "./operator-app";

vi.mock("@/platform/apps", () => ({ openApp: vi.fn() }));
vi.mock("@/services/links", () => ({ openLink: vi.fn() }));

beforeEach(() => vi.resetAllMocks());

const store = "https://store.example/apps?hl=pl";

test.each([
  ["by the package in its link", { appAndroidLink: `${store}&id=a.b&bike=7` }, "a.b"],
  ["by the package at the beginning", { appAndroidLink: "https://store.example/apps?id=a.b&id=c" }, "a.b"],
  ["by the other link", { appAndroidLink: "https://a.example/7", appAndroidLink2: `${store}&id=a.b` }, "a.b"],
  ["not at all", { appAndroidLink2: `${store}&id=a.b` }, undefined],
])("the operator's app opens %s", async (_, provider, id) => {
  vi.mocked(openApp).mockReturnValue(true);
  await openOperatorApp(provider);
  expect(vi.mocked(openApp).mock.calls).toEqual(id ? [[id]] : []);
  expect(openLink).not.toHaveBeenCalled();
});

test("without the app, its page in the app store opens, or the other link", async () => {
  vi.mocked(openLink).mockResolvedValue(false);
  await openOperatorApp({ appAndroidLink: `${store}&id=a.b`, appAndroidLink2: "https://a.example" });
  expect(vi.mocked(openLink).mock.calls).toEqual([[`${store}&id=a.b`], ["https://a.example"]]);
});
