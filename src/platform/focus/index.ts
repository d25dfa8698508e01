import type { HostInstance } from "react-native";

/** Properties of a text that `focusText` can focus. A browser needs no text for the screen reader. */
export const focusableText = (_said?: string) => ({ tabIndex: -1 }) as const;

/** A browser remembers by itself what was pressed. */
export const noticesClicks = {};

const focus = (place?: HTMLElement | null) => place?.focus({ preventScroll: true });

/** The texts and controls to which the focus was led, such as the titles of the open screens. */
let led: WeakRef<HTMLElement>[] = [];

/** Moves the keyboard focus and the screen reader to a text. */
export function focusText(text: HostInstance | null) {
  const place = text as HTMLElement | null;
  if (!place) return;
  led = [...led.filter((one) => one.deref()?.isConnected && one.deref() !== place), new WeakRef(place)];
  focus(place);
}

/**
 * The last element that lost the focus without another one getting it, such as the button of a screen that was covered.
 * Fields don't count: focused again, they would be left again, and look up their text once more. A weak reference,
 * because an element keeps its whole screen in memory.
 */
let left: WeakRef<HTMLElement> | undefined;
if (typeof document !== "undefined")
  document.addEventListener("focusout", ({ target, relatedTarget }) => {
    const place = target as HTMLElement;
    left = relatedTarget || place.matches("input, textarea") ? undefined : new WeakRef(place);
  });

/** Gives a function that returns the control which has just been pressed, as long as that is there. */
export function rememberOpener() {
  const focused = document.querySelector<HTMLElement>(":focus:not(input, textarea)");
  const opener = focused ? new WeakRef(focused) : left;
  return () => {
    const control = opener?.deref();
    return control?.isConnected ? (control as unknown as HostInstance) : undefined;
  };
}

/**
 * Gives a function for what closes again. It returns the focus to where it is now. If that is gone or out of reach, as after a
 * message that closes its page with it, the focus goes where it was led to last.
 */
export function rememberFocus() {
  const { activeElement, body } = document;
  const place = activeElement === body ? left?.deref() : (activeElement as HTMLElement | null);
  return () =>
    queueMicrotask(() => {
      // Each only if nothing else has the focus by then.
      for (const one of [place, ...led.map((text) => text.deref()).reverse()])
        if (document.activeElement === body) focus(one);
    });
}
