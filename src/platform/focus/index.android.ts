import { AccessibilityInfo, type HostInstance, Keyboard } from "react-native";

/** Leads the screen reader to a text. */
export const leadTo = (text: HostInstance | null) => {
  if (text) AccessibilityInfo.sendAccessibilityEvent(text, "focus");
};

/** The phone's screen reader finds its way back by itself; what is typed must not end up in a covered field. */
export function rememberFocus() {
  Keyboard.dismiss();
  return () => {};
}
