import { Platform } from "react-native";

/** Says that a button is on, or is where one is. A phone's screen reader knows one word for both, a browser's two. */
export const marked = (word: "aria-pressed" | "aria-current", isMarked: boolean | undefined) =>
  ({ [Platform.OS === "web" ? word : "aria-selected"]: isMarked }) as object;
