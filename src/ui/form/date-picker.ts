import { type DateRange, datePicker } from "@/platform/date-picker";

/** For so long after a pick no other picker opens: the touch that ended the pick may also fall on a field. */
const SETTLES_IN = 1000;
let lastPick = Number.NEGATIVE_INFINITY;

async function pick(ask: () => Promise<string | undefined>): Promise<string | undefined | false> {
  if (Date.now() - lastPick <= SETTLES_IN) return false;
  const picked = await ask();
  if (picked) lastPick = Date.now();
  return picked;
}

/** The time that the user picks, such as 09:05; undefined if they cancel, false if no picker has opened. */
export const pickTime = (start: string) => pick(() => datePicker.pickTime(start));

/** The day that the user picks, such as 2030-01-31; undefined if they cancel, false if no picker has opened. */
export const pickDay = (start: string, range?: DateRange) => pick(() => datePicker.pickDay(start, range));
