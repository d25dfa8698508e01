import { useEffect, useSyncExternalStore } from "react";
import { useLang } from "@/services/context";
import { Changes } from "../changes";
import { useIsInSight } from "../screen/use-screen";
import { Said } from "./said";

/** What takes longer is said. */
const LONG = 1000;

const changes = new Changes();
/** How many spinners and skeletons in sight have been there for long. */
let waiting = 0;

function count(more: 1 | -1) {
  waiting += more;
  changes.announce();
}

/** For whatever stands where something is still loading. */
export function useSaysBusy() {
  const isInSight = useIsInSight();
  useEffect(() => {
    if (!isInSight) return;
    let isLong = false;
    const wait = setTimeout(() => {
      isLong = true;
      count(1);
    }, LONG);
    return () => {
      clearTimeout(wait);
      if (isLong) count(-1);
    };
  }, [isInSight]);
}

/** Says it to screen readers, once for all that a screen waits for. */
export function BusySaid() {
  const { t } = useLang("common");
  const isBusy = useSyncExternalStore(changes.subscribe, () => waiting > 0);
  return <Said>{isBusy && t.text("please_wait")}</Said>;
}
