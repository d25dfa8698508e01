import type { Navigation } from "@/services/context";
import { isStackCovered, onStackCover } from "../stack-cover";

/**
 * Runs the action each time the screen comes to the front: when it appears, from beneath another screen, and when the app
 * is unlocked, comes back, or has a network again. Gives the end of it.
 */
export function onEachFocus(navigation: Navigation | undefined, action: () => void): () => void {
  let wasInFront = false;
  const look = () => {
    const isInFront = Boolean(navigation?.isFocused()) && !isStackCovered();
    const comes = isInFront && !wasInFront;
    wasInFront = isInFront;
    if (comes) action();
  };
  const ends = [
    navigation?.addListener("focus", look),
    navigation?.addListener("blur", look),
    onStackCover(look),
  ];
  // A screen that had to be loaded first has missed its own first focus.
  look();
  return () => {
    for (const end of ends) end?.();
  };
}
