import { openApplication } from "expo-intent-launcher";

/** Starts another app by the name of its package; false when the phone hasn't got it. */
export function openApp(id: string): boolean {
  try {
    openApplication(id);
    return true;
  } catch {
    return false;
  }
}
