import type { Component } from "react";

/** A view on the screen, as its `ref` gives it. */
export type PrivateView = Component | object;

/** The session recording. Without a key it never starts, and all else does nothing. */
export interface Recording {
  start(key: string | undefined): void;
  tagScreenName(name: string): void;
  logEvent(name: string, properties?: object): void;
  /** What the view shows is never captured. */
  occlude(view: PrivateView): void;
}
