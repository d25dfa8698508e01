import { BackHandler as Button } from "react-native";
import { addHandler, pressBack } from "./handlers";
import type { BackHandler } from "./types";

export { pressBack } from "./handlers";
export type { BackHandler };

let subscription: { remove(): void } | undefined;

/**
 * Adds a handler; the latest one runs first. Gives the function that removes it. Each call subscribes again, so that
 * these handlers run before the navigator's own, which would close screens under the lock.
 */
export function onHardwareBack(handler: BackHandler): () => void {
  subscription?.remove();
  subscription = Button.addEventListener("hardwareBackPress", pressBack);
  return addHandler(handler);
}

export const leaveApp = () => Button.exitApp();
