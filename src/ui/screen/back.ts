import { createContext } from "react";
import { Common } from "@/common";
import { onHardwareBack } from "@/platform/back";
import type { Navigation } from "@/services/context";
import { isStackCovered } from "./in-front";

/** Whether a component stands in a lock, which lies over all screens. */
export const InLock = createContext(false);

/** Lets the back button act on a screen, or on what is open in it. A message over the screen is closed first. */
export const onBackIn = (
  { navigation, lock }: { navigation?: Navigation; lock?: boolean },
  act: () => unknown,
  isThere = () => true,
) =>
  onHardwareBack(() => {
    if (!isThere()) return false;
    // The lock and the offer of a new version have the button to themselves, whatever opens beneath.
    if (!lock && isStackCovered(["lock", "new version"])) return false;
    // So has the stored ticket while there is no network: a screen may open beneath it while its code is shown.
    if (navigation && isStackCovered(["no network"])) return false;
    // The press belongs to the screen on top, also when that one has no rule of its own.
    if (navigation && !navigation.isFocused()) return false;
    Common.closeAlertOrExecute(act);
    return true;
  });
