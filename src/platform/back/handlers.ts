import type { BackHandler } from "./types";

const handlers: BackHandler[] = [];

/** Gives the function that takes the handler away. */
export function keepHandler(handler: BackHandler): () => void {
  handlers.push(handler);
  return () => {
    const index = handlers.lastIndexOf(handler);
    if (index >= 0) handlers.splice(index, 1);
  };
}

/** Does what the phone's back button does, for an arrow on the screen. True when somebody has answered. */
export const pressBack = () => [...handlers].reverse().some((handler) => handler());
