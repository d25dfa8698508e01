import { useSyncExternalStore } from "react";
import { Common } from "@/common";
import { Changes } from "../changes";

declare module "@/common" {
  interface CommonRecord {
    /** Which screens are in front, by component name. */
    isComponentFocused?: Record<string, boolean>;
  }
}

const changes = new Changes();

export function setFocused(componentName: string, focused: boolean) {
  Common.isComponentFocused = { ...Common.isComponentFocused, [componentName]: focused };
  changes.announce();
}

/** Draws the caller anew whenever another screen comes to the front. */
export const useFocusMap = () => useSyncExternalStore(changes.subscribe, () => Common.isComponentFocused);
