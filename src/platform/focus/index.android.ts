import { AccessibilityInfo, type HostInstance, Keyboard } from "react-native";

/**
 * Properties of a text to which `leadTo` leads: Android leads a screen reader only to what is accessible. With `said`, it
 * says that in place of the text.
 */
export const ledTo = (said?: string) => ({ accessible: true, accessibilityLabel: said });

/** Right after it is drawn, Android doesn't have the text yet, or still reads the screen before. */
const SETTLED = 500;
let again: ReturnType<typeof setTimeout> | undefined;

/** Leads the screen reader to a text. What is typed must not end up in a field that is covered by now. */
export const leadTo = (text: HostInstance | null) => {
  Keyboard.dismiss();
  clearTimeout(again);
  if (!text) return;
  const lead = () => text.isConnected && AccessibilityInfo.sendAccessibilityEvent(text, "focus");
  lead();
  again = setTimeout(lead, SETTLED);
};

/** The phone's screen reader finds its way back by itself. */
export const rememberFocus = () => () => {};
