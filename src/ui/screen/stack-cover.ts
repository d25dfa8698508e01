import { Common, useCommon } from "@/common";
import { Changes } from "../changes";

declare module "@/common" {
  interface CommonRecord {
    /** The lock shows, or is due. */
    readonly isAppLocked?: boolean;
  }
}

type Cover = "lock" | "no network" | "another app" | "new version";

const changes = new Changes();
const covers = new Set<Cover>();

/**
 * Says whether something lies over all screens of the stack. Meanwhile none of them is in front: their messages and
 * questions wait, and nothing is asked for repeatedly. Afterwards they come to the front anew.
 */
export function coverStack(by: Cover, isThere: boolean) {
  if (covers.has(by) === isThere) return;
  if (isThere) covers.add(by);
  else covers.delete(by);
  Object.assign(Common, { isAppLocked: covers.has("lock") });
  changes.announce();
}

export const isStackCovered = () => covers.size > 0;

/** Whether the phone's back button belongs to the lock or to the offer of a new version, whatever opens beneath. */
export const isBackTaken = () => covers.has("lock") || covers.has("new version");

export const onStackCover = changes.subscribe;

export const useAppLocked = () => useCommon(({ isAppLocked }) => Boolean(isAppLocked));
