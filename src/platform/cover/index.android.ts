import { system } from "../system";
import type { Cover } from "./types";

/** In milliseconds, from the decision to lock until Android has drawn the lock. */
const DRAWN_AFTER = 100;

export const cover: Cover = {
  comesAfter: (milliseconds, colour) => system?.coverAfter(milliseconds, colour),
  remove: () => void setTimeout(() => system?.uncover(), DRAWN_AFTER),
};
