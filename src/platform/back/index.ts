import { keepHandler, pressBack } from "./handlers";
import type { BackHandler } from "./types";

export { pressBack } from "./handlers";
export type { BackHandler };

/** The handler that came last is asked first. Gives the function that takes the handler away. */
export const onHardwareBack: (handler: BackHandler) => () => void = keepHandler;

/** A page can't close itself: it says that the app has ended, and offers to start it again. */
export function leaveApp() {
  const again = Object.assign(document.createElement("a"), { href: "/", textContent: "Start it again" });
  document.body.replaceChildren("The app has closed. ", again);
}

function press() {
  if (!pressBack()) leaveApp();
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
