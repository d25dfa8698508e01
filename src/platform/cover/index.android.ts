import { system } from "../system";
import type { Cover } from "./types";

/** In milliseconds, from the decision to lock until Android has drawn the lock. */
const DRAWN_AFTER = 100;

let removal: ReturnType<typeof setTimeout> | undefined;

export const cover: Cover = {
  comesAfter(milliseconds, colour) {
    // Timers rest in the background. This one would uncover the next return before the lock is drawn.
    clearTimeout(removal);
    system?.coverAfter(milliseconds, colour);
  },
  remove() {
    removal = setTimeout(() => system?.uncover(), DRAWN_AFTER);
  },
};
