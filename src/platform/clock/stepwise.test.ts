import { expect, test, vi } from "vitest";
import { stepwise } from "./stepwise";

test("neither a clock that was set back nor one that stood still hides that time has passed", () => {
  const time = vi.spyOn(Date, "now").mockReturnValue(50_000);
  const ran = vi.spyOn(performance, "now").mockReturnValue(100);
  const sinceBoot = stepwise();
  const start = sinceBoot();
  ran.mockReturnValue(700);
  time.mockReturnValue(20_000);
  expect(sinceBoot() - start).toBe(600);
  time.mockReturnValue(21_000);
  expect(sinceBoot() - start).toBe(1600);
});
