import { DateTime } from "luxon";
import { useEffect, useState } from "react";
import { useScreen } from "@/ui/screen/use-screen";

/** The time, told at each whole multiple of so many milliseconds, for as long as somebody looks. */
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
