import { type RefObject, useEffect, useLayoutEffect, useSyncExternalStore } from "react";
import type { HostInstance } from "react-native";
import { leadTo, rememberFocus } from "@/platform/focus";
import { Changes } from "../changes";

const changes = new Changes();
let isHeld = false;

function hold(held: boolean) {
  isHeld = held;
  changes.announce();
}

/** Whether a message holds the screen: then all beneath it is out of reach. */
export const useIsHeld = () => useSyncExternalStore(changes.subscribe, () => isHeld);

/** Keyboard and screen reader begin at the message's title, and go back to where they were once it has gone. */
export function useHoldScreen(title: RefObject<HostInstance | null>, message: unknown) {
  useLayoutEffect(() => {
    const goBack = rememberFocus();
    hold(true);
    return () => {
      hold(false);
      goBack();
    };
  }, []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each message is read from its beginning
  useEffect(() => leadTo(title.current), [message]);
}
