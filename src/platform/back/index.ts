import type { BackHandler } from "./types";

export type { BackHandler };

const handlers: BackHandler[] = [];

/** The handler that came last is asked first. Gives the function that takes the handler away. */
export function onHardwareBack(handler: BackHandler): () => void {
  handlers.push(handler);
  return () => {
    const index = handlers.lastIndexOf(handler);
    if (index >= 0) handlers.splice(index, 1);
  };
}

/** A page can't close itself: the stand-in city shows that the app has ended, and a way to start it again. */
export const leaveApp = () => location.replace("/_city/closed");

function press() {
  for (const handler of handlers.toReversed()) if (handler()) return;
  leaveApp();
}

if (typeof window !== "undefined") {
  // Both the Escape key and the browser's own back button stand for the phone's. The latter only speaks up when
  // there is a page to go back to, so one is kept in the history.
  window.addEventListener("keydown", (event) => {
    if (event.key === "Escape" && !event.defaultPrevented) press();
  });
  history.pushState(null, "");
  window.addEventListener("popstate", () => {
    history.pushState(null, "");
    press();
  });
}
