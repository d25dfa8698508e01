import { Common, useCommon } from "@/common";
import { Changes } from "../changes";

declare module "@/common" {
  interface CommonRecord {
    /** The open screens by component name, and whether they are in front. */
    isComponentFocused?: Record<string, boolean>;
    /** The lock shows, or is due. */
    readonly isAppLocked?: boolean;
  }
}

interface Screen {
  readonly name: string;
  readonly lock?: boolean;
}

type Cover = "lock" | "no network" | "another app" | "new version";

const changes = new Changes();
/** The open screens, and whether each is on top of the stack. */
const open = new Map<Screen, boolean>();
const covers = new Set<Cover>();

/** A screen can be open twice, as a route and inside another one: it is in front while either is. */
function tell() {
  const focused: Record<string, boolean> = {};
  for (const [{ name, lock }, isOnTop] of open)
    focused[name] ||= isOnTop && (Boolean(lock) || !isStackCovered());
  Common.isComponentFocused = focused;
  changes.announce();
}

export function setOpen(screen: Screen, isOnTop: boolean) {
  open.set(screen, isOnTop);
  tell();
}

export function setClosed(screen: Screen) {
  open.delete(screen);
  tell();
}

/**
 * Says whether something lies over all screens of the stack. Meanwhile none of them is in front: their messages and
 * questions wait, and nothing is asked for repeatedly. Afterwards they come to the front anew.
 */
export function coverStack(by: Cover, isThere: boolean) {
  if (covers.has(by) === isThere) return;
  if (isThere) covers.add(by);
  else covers.delete(by);
  Object.assign(Common, { isAppLocked: covers.has("lock") });
  tell();
}

/** For what belongs to no screen: whether something lies over all of them, or one of these covers. */
export const isStackCovered = (by?: readonly Cover[]) =>
  by ? by.some((cover) => covers.has(cover)) : covers.size > 0;

/**
 * For a field that looks something up when it is left: whether a message, the lock or the like lies over the screens. It
 * takes the keyboard away, but that doesn't count as leaving the field.
 */
export const isInterrupted = () => isStackCovered() || Boolean(Common.isAlert?.());

export const onFrontChange = changes.subscribe;

export const useAppLocked = () => useCommon(({ isAppLocked }) => Boolean(isAppLocked));
