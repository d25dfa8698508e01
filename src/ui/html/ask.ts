import { Common } from "@/common";
import { openLink } from "@/services/links";
import type { HtmlHost } from "./host";

/** Asks the person before a link or a video of an HTML text leaves the app; for a text's `setQuestion`. */
export const askBeforeOpening =
  (whenFocused?: string): NonNullable<HtmlHost["setQuestion"]> =>
  (question, alertTitle, address) =>
    Common.setAlert({ question, alertTitle, whenFocused, onAlertOK: () => openLink(address) });
