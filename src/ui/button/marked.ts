import { Platform } from "react-native";

/** Marks a button as switched on, or as the current one. Android's screen reader has one word for both, a browser's two. */
export const marked = (word: "aria-pressed" | "aria-current", isMarked: boolean | undefined) =>
  ({ [Platform.OS === "web" ? word : "aria-selected"]: isMarked }) as object;
