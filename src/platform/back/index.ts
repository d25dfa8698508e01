import { addHandler, pressBack } from "./handlers";
import type { BackHandler } from "./types";

export { pressBack } from "./handlers";
export type { BackHandler };

/** Adds a handler; the latest one runs first. Gives the function that removes it. */
export const onHardwareBack: (handler: BackHandler) => () => void = addHandler;

/** A page can't close itself, so it says that the app has closed and offers to start it again. */
export function leaveApp() {
  const again = Object.assign(document.createElement("a"), { href: "/", textContent: "Start it again" });
  document.body.replaceChildren("The app has closed. ", again);
}

function press() {
  if (!pressBack()) leaveApp();
}

if (typeof window !== "undefined") {
  // The Escape key and the browser's back button stand for the phone's. The browser reports its button only if there is
  // a page to go back to, so one is always kept in the history.
  window.addEventListener("keydown", (event) => {
    if (event.key === "Escape" && !event.defaultPrevented) press();
  });
  history.pushState(null, "");
  window.addEventListener("popstate", () => {
    history.pushState(null, "");
    press();
  });
}
