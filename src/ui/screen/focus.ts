import { Common, useCommon } from "@/common";

declare module "@/common" {
  interface CommonRecord {
    /** Which screens are in front, by component name. */
    isComponentFocused?: Record<string, boolean>;
  }
}

const inFront = new Set<{ readonly componentName: string }>();

/** One screen may be open twice, as a route and inside another one: the name counts while either is in front. */
export function setFocused(screen: { readonly componentName: string }, focused: boolean) {
  const { componentName } = screen;
  if (focused) inFront.add(screen);
  else inFront.delete(screen);
  const isInFront = [...inFront].some((other) => other.componentName === componentName);
  Common.isComponentFocused = { ...Common.isComponentFocused, [componentName]: isInFront };
}

/** What stands in no screen has no name to ask for, and is always in front. */
export const useIsInFront = (componentName: string) =>
  useCommon(({ isComponentFocused }) => !componentName || Boolean(isComponentFocused?.[componentName]));

/** Draws the caller anew whenever another screen comes to the front. */
export const useFocusMap = () => useCommon(({ isComponentFocused }) => isComponentFocused);
