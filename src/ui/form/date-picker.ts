import { type DateRange, datePicker } from "@/platform/date-picker";

/** The touch that ends a pick can fall on a field that would open the next one. */
const SETTLES_IN = 1000;
let lastPick = Number.NEGATIVE_INFINITY;

async function pick(ask: () => Promise<string | undefined>): Promise<string | undefined | false> {
  if (Date.now() - lastPick <= SETTLES_IN) return false;
  const picked = await ask();
  if (picked) lastPick = Date.now();
  return picked;
}

/** The time that the person picks, as 09:05; nothing when they cancel, false when no picker has opened. */
export const pickTime = (start: string) => pick(() => datePicker.pickTime(start));

/** The day that the person picks, as 2030-01-31; nothing when they cancel, false when no picker has opened. */
export const pickDay = (start: string, range?: DateRange) => pick(() => datePicker.pickDay(start, range));
