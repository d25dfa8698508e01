import { useCommon } from "@/common";

declare module "@/common" {
  interface CommonRecord {
    /** The lock shows, or is due. */
    isAppLocked?: boolean;
  }
}

export const useAppLocked = () => useCommon(({ isAppLocked }) => Boolean(isAppLocked));
