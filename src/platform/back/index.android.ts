import { BackHandler as Button } from "react-native";
import { keepHandler, pressBack } from "./handlers";
import type { BackHandler } from "./types";

export { pressBack } from "./handlers";
export type { BackHandler };

let subscription: { remove(): void } | undefined;

/**
 * The handler that came last is asked first. Gives the function that takes the handler away. The navigator listens for
 * itself, and would close screens under the lock: it is asked after all of these.
 */
export function onHardwareBack(handler: BackHandler): () => void {
  subscription?.remove();
  subscription = Button.addEventListener("hardwareBackPress", pressBack);
  return keepHandler(handler);
}

export const leaveApp = () => Button.exitApp();
