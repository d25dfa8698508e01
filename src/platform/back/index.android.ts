import { BackHandler as Button } from "react-native";
import type { BackHandler } from "./types";

export type { BackHandler };

/** The handler that came last is asked first. Gives the function that takes the handler away. */
export function onHardwareBack(handler: BackHandler): () => void {
  const subscription = Button.addEventListener("hardwareBackPress", handler);
  return () => subscription.remove();
}

export const leaveApp = () => Button.exitApp();
