import type { Navigation } from "@/services/context";

/** Goes back in the stack, once: a second tap may come while the screen is still on its way out. */
export function leave(navigation: Navigation | undefined) {
  if (navigation?.isFocused()) navigation.goBack();
}
