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

/** A page can't close itself: it says that the app has ended, and offers to start it again. */
export function leaveApp() {
  const again = Object.assign(document.createElement("a"), { href: "/", textContent: "Start it again" });
  document.body.replaceChildren("The app has closed. ", again);
}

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
