import { DateTime } from "luxon";
import { useEffect, useState } from "react";
import { useIsInSight } from "./use-screen";

/** The current time, updated at each multiple of `every` milliseconds while the caller is in sight. */
export function useTime(every: number): DateTime {
  const isInSight = useIsInSight();
  const [now, setNow] = useState(() => DateTime.now());
  useEffect(() => {
    if (!isInSight) return;
    // It may be overdue, after a while out of sight. `Math.min`: the phone's clock may have been set back.
    const next = (Math.floor(now.toMillis() / every) + 1) * every;
    const timer = setTimeout(() => setNow(DateTime.now()), Math.min(every, next - Date.now()));
    return () => clearTimeout(timer);
  }, [now, every, isInSight]);
  return now;
}
