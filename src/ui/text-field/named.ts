import { Platform } from "react-native";

/**
 * Names a field for screen readers if its name shows elsewhere. Android reads a label in place of what is typed, but a
 * placeholder beside it.
 */
export const named = (name: string) =>
  Platform.OS === "web"
    ? { "aria-label": name || undefined }
    : { placeholder: name, placeholderTextColor: "transparent" };
