import { useEffect, useSyncExternalStore } from "react";
import { StyleSheet } from "react-native";
import { useLang } from "@/services/context";
import { Changes } from "../changes";
import { useIsInSight } from "../screen/use-screen";
import { Text } from "../text";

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

/** Says it to screen readers, once for all that a screen waits for. It has to be there before there is something to say. */
export function BusySaid() {
  const { t } = useLang("common");
  const isBusy = useSyncExternalStore(changes.subscribe, () => waiting > 0);
  return (
    <Text aria-live="polite" style={styles.unseen}>
      {isBusy && t.text("please_wait")}
    </Text>
  );
}

const styles = StyleSheet.create({
  // Android reads nothing that is hidden, or has no size.
  unseen: { position: "absolute", width: 1, height: 1, overflow: "hidden", color: "transparent" },
});
