import { expect, test, vi } from "vitest";
import { roleOf } from "./developer-codes";

vi.mock("@/common", () => ({ Common: {}, settings: { developerCodes: {} } }));
vi.mock("@/platform/storage", () => ({}));

const codes = { diagnostics: "Show-it", booking: "ninechars" };

test.each([
  ["  SHOW-IT ", "diagnostics"],
  ["show-it now", undefined],
  ["xNINEchars 2030.1.31.8.5", "booking"],
  ["ninechars 2030.1.31.8.5", undefined],
  ["", undefined],
])("%j is the code for %s", (typed, role) => {
  expect(roleOf(typed, codes)).toBe(role);
});

test("codes that aren't set match nothing", () => {
  for (const typed of ["", " ", "undefined", "x"])
    expect(roleOf(typed, { gallery: "", booking: undefined })).toBeUndefined();
});
