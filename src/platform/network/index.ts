/*
 * Reads the browser's online flag, on request and whenever it changes. Both fields get this one
 * value.
 */
import type { NetworkState } from "./types";

export type { NetworkState };

const now = (): NetworkState => ({ connected: navigator.onLine, reachable: navigator.onLine });

export const networkState = async () => now();

/**
 * The returned function ends the listening; removal needs the same `tell`.
 */
export function onNetworkChange(listener: (state: NetworkState) => void): () => void {
  const tell = () => listener(now());
  window.addEventListener("online", tell);
  window.addEventListener("offline", tell);
  return () => {
    window.removeEventListener("online", tell);
    window.removeEventListener("offline", tell);
  };
}
