import { DateTime } from "luxon";
import { useEffect, useState } from "react";
import { useScreen } from "./use-screen";

/** The current time, updated at each multiple of `every` milliseconds while the screen is in front. */
export function useTime(every: number): DateTime {
  const { isInFront } = useScreen();
  const [now, setNow] = useState(() => DateTime.now());
  useEffect(() => {
    if (!isInFront) return;
    let timer: ReturnType<typeof setTimeout>;
    const tick = () => {
      setNow(DateTime.now());
      timer = setTimeout(tick, every - (Date.now() % every));
    };
    tick();
    return () => clearTimeout(timer);
  }, [every, isInFront]);
  return now;
}
