import { AccessibilityInfo, type HostInstance, Keyboard } from "react-native";

/**
 * Properties of a text that `focusText` can focus: Android's screen reader only goes to accessible elements. `said` is
 * read in place of the text.
 */
export const focusableText = (said?: string) => ({ accessible: true, accessibilityLabel: said });

/** In milliseconds. Right after rendering, Android may not have the text yet, or still reads the previous screen. */
const SETTLED = 500;
let again: ReturnType<typeof setTimeout> | undefined;

/** Moves the screen reader to a text. The keyboard closes, so that nothing is typed into a field that is covered now. */
export const focusText = (text: HostInstance | null) => {
  Keyboard.dismiss();
  clearTimeout(again);
  if (!text) return;
  const lead = () => text.isConnected && AccessibilityInfo.sendAccessibilityEvent(text, "focus");
  lead();
  again = setTimeout(lead, SETTLED);
};

/** The phone's screen reader returns by itself. */
export const rememberFocus = () => () => {};
