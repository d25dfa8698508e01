import { useSyncExternalStore } from "react";
import { Common } from "@/common";

declare module "@/common" {
  interface CommonRecord {
    /** Which screens are in front, by component name. */
    isComponentFocused?: Record<string, boolean>;
  }
}

const listeners = new Set<() => void>();

export function setFocused(componentName: string, focused: boolean) {
  Common.isComponentFocused = { ...Common.isComponentFocused, [componentName]: focused };
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** Draws the caller anew whenever another screen comes to the front. */
export const useFocusMap = () => useSyncExternalStore(subscribe, () => Common.isComponentFocused);
