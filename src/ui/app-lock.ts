import { useSyncExternalStore } from "react";
import { Common } from "@/common";
import { Changes } from "./changes";

declare module "@/common" {
  interface CommonRecord {
    /** The lock shows, or is due. `setAppLocked` sets it, so that those who draw by it hear of it. */
    readonly isAppLocked?: boolean;
  }
}

const changes = new Changes();

export function setAppLocked(isAppLocked: boolean) {
  Object.assign(Common, { isAppLocked });
  changes.announce();
}

export const useAppLocked = () => useSyncExternalStore(changes.subscribe, () => Boolean(Common.isAppLocked));
