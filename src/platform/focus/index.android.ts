import { AccessibilityInfo, type HostInstance, Keyboard } from "react-native";

/** Leads the screen reader to a text. What is typed must not end up in a field that is covered by now. */
export const leadTo = (text: HostInstance | null) => {
  Keyboard.dismiss();
  if (text) AccessibilityInfo.sendAccessibilityEvent(text, "focus");
};

/** The phone's screen reader finds its way back by itself. */
export const rememberFocus = () => () => {};
