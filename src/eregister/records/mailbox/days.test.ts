import { expect, test } from "vitest";
import { withDay } from "./days";

test.each([
  ["dateFrom", "2026-03-20", ["20.03.2026", "20.03.2026"]],
  ["dateTo", "2025-12-31", ["31.12.2025", "31.12.2025"]],
  ["dateFrom", "2026-03-10", ["10.03.2026", "10.03.2026"]],
  ["dateFrom", "2026-02-28", ["28.02.2026", "10.03.2026"]],
  ["dateTo", undefined, ["05.03.2026", undefined]],
] as const)("%s picked as %s", (end, picked, days) => {
  const { dateFrom, dateTo } = withDay({ dateFrom: "05.03.2026", dateTo: "10.03.2026" }, end, picked);
  expect([dateFrom, dateTo]).toEqual(days);
});
