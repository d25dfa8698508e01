import type { Component } from "react";

/** A view on the screen, as its `ref` gives it. */
export type PrivateView = Component | object;

/** The session recording. Without a key it never starts, and the other functions do nothing. */
export interface Recording {
  start(key: string | undefined): void;
  tagScreenName(name: string): void;
  logEvent(name: string, properties?: object): void;
  /** Hides the view from the recording, and the touches on it: the keys of a PIN pad never move. */
  occlude(view: PrivateView): void;
}
