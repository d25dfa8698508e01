import { Common } from "@/common";
import { openLink } from "@/services/links";
import type { HtmlHost } from "./host";

/** For the `setQuestion` of an HTML text: asks the user before a link or a video opens outside the app. */
export const askBeforeOpening =
  (whenFocused?: string): NonNullable<HtmlHost["setQuestion"]> =>
  (question, alertTitle, address) =>
    Common.setAlert({ question, alertTitle, whenFocused, onAlertOK: () => openLink(address) });
