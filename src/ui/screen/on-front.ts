import type { Navigation } from "@/services/context";

/** Runs the action each time the screen comes to the front, its first appearance included. Gives the end of it. */
export function onEachFocus(navigation: Navigation | undefined, action: () => void): () => void {
  let isInFront = false;
  const come = () => {
    if (!isInFront) action();
    isInFront = true;
  };
  const ends = [
    navigation?.addListener("focus", come),
    navigation?.addListener("blur", () => {
      isInFront = false;
    }),
  ];
  // A screen that had to be loaded first has missed its own first focus.
  if (navigation?.isFocused()) come();
  return () => {
    for (const end of ends) end?.();
  };
}
