import { type Translator, translateBackendError } from "@/i18n";
import { refusalData } from "./http";
import { messageTexts } from "./text";

/** Why the city's server refused a request, each reason in a line of its own; empty when it gave none. */
export const refusalText = (t: Translator, failure: unknown): string =>
  messageTexts(refusalData(failure)?.message?.content)
    .map((text) => translateBackendError(t, text))
    .join("\n");
