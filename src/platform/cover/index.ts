/*
 * Lays a plain coloured element over the page once the user has been away for the given time, and
 * takes it off on return. Both methods share one timer and one element, which is made at the first
 * need and used again.
 */
import type { Cover } from "./types";

let due: ReturnType<typeof setTimeout> | undefined;
let plate: HTMLElement | undefined;

export const cover: Cover = {
  comesAfter(milliseconds, colour) {
    clearTimeout(due);
    due = setTimeout(() => {
      plate ??= document.createElement("div");
      plate.id = "cover";
      plate.style.cssText = `position: fixed; inset: 0; background: ${colour}`;
      document.body.append(plate);
    }, milliseconds);
  },
  remove() {
    // Without this, a return before the time is up would still be covered later.
    clearTimeout(due);
    plate?.remove();
  },
};
