import type { HostInstance } from "react-native";

/** Properties of a text to which `leadTo` leads. What a phone's screen reader is to say in its place, a browser reads by itself. */
export const ledTo = (_said?: string) => ({ tabIndex: -1 }) as const;

/** Leads keyboard and screen reader to a text. */
export const leadTo = (text: HostInstance | null) =>
  (text as HTMLElement | null)?.focus({ preventScroll: true });

/**
 * What lost the keyboard to nobody, such as the button of a screen that is covered while the next one loads. Whoever has
 * left a field is done with it: there, she would leave it again, and have its text looked up once more. The whole of a
 * screen hangs on each part of it: this one keeps none that has gone.
 */
let left: WeakRef<HTMLElement> | undefined;
if (typeof document !== "undefined")
  document.addEventListener("focusout", ({ target, relatedTarget }) => {
    const place = target as HTMLElement;
    left = relatedTarget || place.matches("input, textarea") ? undefined : new WeakRef(place);
  });

/** What leads them back to where they are now, once that is in reach again. */
export function rememberFocus() {
  const { activeElement, body } = document;
  const place = activeElement === body ? left?.deref() : (activeElement as HTMLElement | null);
  return () =>
    queueMicrotask(() => {
      // Whoever is elsewhere by now stays there.
      if (document.activeElement === body) place?.focus({ preventScroll: true });
    });
}
