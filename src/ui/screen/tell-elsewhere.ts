import { Common } from "@/common";
import type { Navigation } from "@/services/context";

/** What a screen shows once something was sent; whoever has gone elsewhere meanwhile hears of it there. */
export function tellElsewhere(navigation: Navigation | undefined, text: string) {
  if (!navigation?.isFocused()) Common.setAlert({ alert: text });
}
