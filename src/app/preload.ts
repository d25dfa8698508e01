import { Platform } from "react-native";
import { HtmlRenderer } from "@/ui/html";
import { stackItems } from "./routes";

/** So that a touch in between is answered. */
const PAUSE = 50;

/**
 * Reads the code of all screens once the first one shows: one that has to be read first would slide in empty. A browser
 * would have to fetch them all, so there each waits until it is opened; so it does at a developer's, where it is built
 * at that moment.
 */
export async function preloadScreens() {
  if (Platform.OS === "web" || __DEV__) return;
  for (const { preload } of [HtmlRenderer, ...stackItems.map(([, screen]) => screen)]) {
    if (!preload) continue;
    await preload();
    await new Promise((goOn) => setTimeout(goOn, PAUSE));
  }
}
