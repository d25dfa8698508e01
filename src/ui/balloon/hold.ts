import { type RefObject, useEffect, useLayoutEffect, useSyncExternalStore } from "react";
import type { HostInstance } from "react-native";
import { focusText, rememberFocus } from "@/platform/focus";
import { Changes } from "../changes";

const changes = new Changes();
let isHeld = false;

function hold(held: boolean) {
  isHeld = held;
  changes.announce();
}

/** Whether a message is open, and so everything beneath it out of reach. */
export const useIsHeld = () => useSyncExternalStore(changes.subscribe, () => isHeld);

/** Leads keyboard and screen reader to the message's title, and back to where they were once it has closed. */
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
  useEffect(() => focusText(title.current), [message]);
}
