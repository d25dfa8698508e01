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
const inFront = new Set<{ readonly componentName: string }>();

/** One screen may be open twice, as a route and inside another one: the name counts while either is in front. */
export function setFocused(screen: { readonly componentName: string }, focused: boolean) {
  const { componentName } = screen;
  if (focused) inFront.add(screen);
  else inFront.delete(screen);
  const isInFront = [...inFront].some((other) => other.componentName === componentName);
  Common.isComponentFocused = { ...Common.isComponentFocused, [componentName]: isInFront };
  changes.announce();
}

/** What stands in no screen has no name to ask for, and is always in front. */
export const useIsInFront = (componentName: string) =>
  useSyncExternalStore(
    changes.subscribe,
    () => !componentName || Boolean(Common.isComponentFocused?.[componentName]),
  );

/** Draws the caller anew whenever another screen comes to the front. */
export const useFocusMap = () => useSyncExternalStore(changes.subscribe, () => Common.isComponentFocused);
