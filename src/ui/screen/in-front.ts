import { Common } from "@/common";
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
/** The open screens, and whether each is on top of the stack. */
const open = new Map<Screen, boolean>();

/** A screen can be open twice, as a route and inside another one: it is in front while either is. */
function tell() {
  const focused: Record<string, boolean> = {};
  for (const [{ name, lock }, isOnTop] of open)
    focused[name] ||= isOnTop && (Boolean(lock) || !isStackCovered());
  Common.isComponentFocused = focused;
  changes.announce();
}

onStackCover(tell);

/**
 * Whether a message, the lock or the like lies over the screens. It takes the keyboard away, but that doesn't count as
 * leaving the field: a field that looks something up when it is left doesn't do so then.
 */
export const isInterrupted = () => isStackCovered() || Boolean(Common.isAlert?.());

export function setOpen(screen: Screen, isOnTop: boolean) {
  open.set(screen, isOnTop);
  tell();
}

export function setClosed(screen: Screen) {
  open.delete(screen);
  tell();
}

/** Outside of a screen the name is empty: that is always in front. */
export const isInFront = (componentName: string) =>
  !componentName || Boolean(Common.isComponentFocused?.[componentName]);

export const onFrontChange = changes.subscribe;
