import { useState } from "react";
import { useIsInFront } from "../screen/use-screen";
import { today } from "./weeks";

/**
 * The day that is chosen, and the function to choose another one. Android keeps the app over night: a choice holds for the day on
 * which it was made, and the next one begins with today.
 */
export function useChosenDay(start = today()) {
  const [{ chosen, on }, keep] = useState({ chosen: start, on: today() });
  // Draws anew on the return to the app, since another day may have begun.
  useIsInFront();
  const now = today();
  const choose = (day: string) => keep({ chosen: day, on: today() });
  return [on === now ? chosen : now, choose] as const;
}
