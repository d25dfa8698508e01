import type { BackHandler } from "./types";

const handlers: BackHandler[] = [];

/** Gives the function that removes the handler. */
export function addHandler(handler: BackHandler): () => void {
  handlers.push(handler);
  return () => {
    const index = handlers.lastIndexOf(handler);
    if (index >= 0) handlers.splice(index, 1);
  };
}

/** Does the same as the phone's back button; used by arrows on the screen. True when a handler has used the press. */
export const pressBack = () => [...handlers].reverse().some((handler) => handler());
