import { BackHandler as Button } from "react-native";
import { keepHandler } from "./handlers";
import type { BackHandler } from "./types";

export { pressBack } from "./handlers";
export type { BackHandler };

/** The handler that came last is asked first. Gives the function that takes the handler away. */
export function onHardwareBack(handler: BackHandler): () => void {
  const subscription = Button.addEventListener("hardwareBackPress", handler);
  const forget = keepHandler(handler);
  return () => {
    subscription.remove();
    forget();
  };
}

export const leaveApp = () => Button.exitApp();
