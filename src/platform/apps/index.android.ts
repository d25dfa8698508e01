import { openApplication } from "expo-intent-launcher";

/** Opens another app by its package name; false if it isn't installed. */
export function openApp(id: string): boolean {
  try {
    openApplication(id);
    return true;
  } catch {
    return false;
  }
}
