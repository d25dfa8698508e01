import type { HostInstance } from "react-native";

/** Leads keyboard and screen reader to a text that has a `tabIndex`. */
export const leadTo = (text: HostInstance | null) =>
  (text as HTMLElement | null)?.focus({ preventScroll: true });

/** What leads them back to where they are now, once that is in reach again. */
export function rememberFocus() {
  const place = document.activeElement as HTMLElement | null;
  return () =>
    queueMicrotask(() => {
      // Whoever is elsewhere by now stays there.
      if (document.activeElement === document.body) place?.focus({ preventScroll: true });
    });
}
