import { AccessibilityInfo, type HostInstance, Keyboard } from "react-native";

/**
 * Properties of a text that `focusText` can focus: Android's screen reader only goes to accessible elements. `said` is
 * read in place of the text.
 */
export const focusableText = (said?: string) => ({ accessible: true, accessibilityLabel: said });

/** In milliseconds. Right after rendering, Android may not have the text yet, or still reads the previous screen. */
const SETTLED = 500;
let again: ReturnType<typeof setTimeout> | undefined;

const lead = (place: HostInstance) =>
  place.isConnected && AccessibilityInfo.sendAccessibilityEvent(place, "focus");

type WeakView = WeakRef<HostInstance>;
const isThere = (view: WeakView) => view.deref()?.isConnected;

/** The control that the screen reader has pressed since it was last led anywhere. */
let pressed: WeakView | undefined;
/** The texts to which it was led, such as the titles of the open screens. */
let texts: WeakView[] = [];

/** For the outermost view: notes what a screen reader presses. Fingers cause no clicks. */
export const noticesClicks = {
  onClickCapture({ target }: { target: unknown }) {
    pressed = new WeakRef(target as HostInstance);
  },
};

/** Moves the screen reader to a text. The keyboard closes, so that nothing is typed into a field that is covered now. */
export const focusText = (text: HostInstance | null) => {
  Keyboard.dismiss();
  clearTimeout(again);
  if (!text) return;
  pressed = undefined;
  texts = [...texts.filter(isThere), new WeakRef(text)];
  lead(text);
  again = setTimeout(lead, SETTLED, text);
};

/** Gives a function that returns the control which has just been pressed, as long as that is there. */
export function rememberOpener() {
  const opener = pressed;
  return () => (opener && isThere(opener) ? opener.deref() : undefined);
}

/**
 * Gives a function for what closes again. It leads the screen reader back to the control that has opened it, or else to the
 * title beneath.
 */
export function rememberFocus() {
  const opener = rememberOpener();
  return () =>
    queueMicrotask(() => {
      // What was opened since then keeps the screen reader.
      if (!texts.length || isThere(texts.at(-1) as WeakView)) return;
      texts = texts.filter(isThere);
      const place = opener() ?? texts.at(-1)?.deref();
      if (!place) return;
      clearTimeout(again);
      again = setTimeout(lead, SETTLED, place);
    });
}
