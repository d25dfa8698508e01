import { type Translator, translateBackendError } from "@/i18n";
import { refusalData } from "@/services/http";
import { objectionsIn } from "@/services/text";

/**
 * Why the city's server refused a request, each reason in a line of its own; empty when it gave none. A form whose
 * fields can't show it asks for the names that the server gives them.
 */
export const refusalText = (t: Translator, failure: unknown, hasFieldNames = false): string =>
  objectionsIn(refusalData(failure)?.message?.content)
    .map(({ field, text }) => (hasFieldNames && field ? `${field}: ` : "") + translateBackendError(t, text))
    .join("\n");
