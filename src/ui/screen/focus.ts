import { Common, useCommon } from "@/common";
import { Changes } from "../changes";
import { isStackCovered, onStackCover } from "./stack-cover";

declare module "@/common" {
  interface CommonRecord {
    /** The open screens by component name, and whether they are in front. */
    isComponentFocused?: Record<string, boolean>;
  }
}

interface Screen {
  readonly name: string;
  readonly lock?: boolean;
}

const changes = new Changes();
/** With each open screen, whether it is on top of the stack. */
const open = new Map<Screen, boolean>();

/** One screen may be open twice, as a route and inside another one: the name counts while either is in front. */
function tell() {
  const focused: Record<string, boolean> = {};
  for (const [{ name, lock }, isOnTop] of open)
    focused[name] ||= isOnTop && (Boolean(lock) || !isStackCovered());
  Common.isComponentFocused = focused;
  changes.announce();
}

onStackCover(tell);

/** A message, the lock or the like lies over the screens. Whoever loses the keyboard to it hasn't left her field. */
export const isInterrupted = () => isStackCovered() || Boolean(Common.isAlert?.());

export function setFocused(screen: Screen, isOnTop: boolean) {
  open.set(screen, isOnTop);
  tell();
}

export function setClosed(screen: Screen) {
  open.delete(screen);
  tell();
}

/** What stands in no screen has no name to ask for, and is always in front. */
export const isInFront = (componentName: string) =>
  !componentName || Boolean(Common.isComponentFocused?.[componentName]);

export const onFocusChange = changes.subscribe;

export const useIsInFront = (componentName: string) => useCommon(() => isInFront(componentName));

/** Draws the caller anew whenever another screen comes to the front. */
export const useFocusMap = () => useCommon(({ isComponentFocused }) => isComponentFocused);
