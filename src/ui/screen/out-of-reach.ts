import { openToKeyboard } from "@/platform/reach";

/** Properties of a view: while it is out of reach, neither touch, keyboard nor screen reader find what is in it. */
export const outOfReach = (isOut: boolean) =>
  ({ "aria-hidden": isOut, pointerEvents: isOut ? "none" : "auto", ...openToKeyboard(!isOut) }) as const;
