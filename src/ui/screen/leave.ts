import type { Navigation } from "@/services/context";

/** Goes back in the stack, but only once: a second tap may come while the screen is still closing. */
export function leave(navigation: Navigation | undefined) {
  if (navigation?.isFocused()) navigation.goBack();
}
