import type { Translator } from "@/i18n";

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
