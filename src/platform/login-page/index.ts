/*
 * Opens the login page in a popup and waits for its message or its closing. Both lead to `end`,
 * which stops the listener and the timer, closes the popup and settles the promise.
 */
import type { RedirectAddress, ShowLoginPage } from "./types";

/** This page only reports its own address to the page that has opened it. */
export const redirectAddress: RedirectAddress =
  typeof location === "undefined" ? "" : `${location.origin}/auth.html`;

export const showLoginPage: ShowLoginPage = (url) =>
  new Promise((done) => {
    const page = window.open(url, "login", "popup,width=420,height=640");
    const end = (address?: string) => {
      removeEventListener("message", hear);
      clearInterval(watch);
      page?.close();
      done(address);
    };
    const hear = ({ origin, source, data }: MessageEvent) => {
      // Other windows and other origins can send messages too, and those must not end the login.
      if (origin === location.origin && source === page) end(String(data));
    };
    // The popup is checked twice a second for having been closed by the user. A blocked popup is
    // null, and ends at the first check.
    const watch = setInterval(() => (!page || page.closed) && end(), 500);
    addEventListener("message", hear);
  });
