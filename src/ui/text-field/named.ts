import { Platform } from "react-native";

/**
 * What screen readers call a field that shows its name elsewhere. A phone's say a label in place of what is typed, but a
 * placeholder beside it.
 */
export const named = (name: string) =>
  Platform.OS === "web"
    ? { "aria-label": name || undefined }
    : { placeholder: name, placeholderTextColor: "transparent" };
