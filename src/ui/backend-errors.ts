import type { Translator } from "@/i18n";
import { refusalData } from "@/services/http";
import { objectionsIn } from "@/services/text";

type Words = Readonly<Record<string, string | false>>;

/** What the city's server says in Polish, in the language of the interface as far as it is known there. */
export function translateBackendError(t: Translator, message: unknown): string {
  const text = String(message);
  const whole = (t("be_errors", "common") as Words)[text];
  if (whole) return whole;
  return Object.entries(t("be_errors_parts", "common") as Words).reduce(
    (translated, [phrase, words]) => (words ? translated.replace(phrase, () => words) : translated),
    text,
  );
}

/**
 * Why the city's server refused a request, each reason in a line of its own; empty when it gave none. A form whose
 * fields can't show it asks for the names that the server gives them.
 */
export const refusalText = (t: Translator, failure: unknown, hasFieldNames = false): string =>
  objectionsIn(refusalData(failure)?.message?.content)
    .map(({ field, text }) => (hasFieldNames && field ? `${field}: ` : "") + translateBackendError(t, text))
    .join("\n");
