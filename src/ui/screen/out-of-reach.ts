import { openToKeyboard } from "@/platform/reach";

/**
 * Properties of a view: while it is out of reach, neither touch, keyboard nor screen reader find what is in it.
 *
 * Use it, or `collapsable={false}`, where `pointerEvents` or `aria-hidden` of a view change. Otherwise Android takes all
 * that is in the view out of its window and puts it back: maps flash, and a field loses the keyboard.
 */
export const outOfReach = (isOut: boolean) =>
  ({
    "aria-hidden": isOut,
    pointerEvents: isOut ? "none" : "auto",
    collapsable: false,
    ...openToKeyboard(!isOut),
  }) as const;
