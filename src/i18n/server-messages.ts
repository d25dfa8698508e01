import type { Translator } from "./translator";

/**
 * Translates a server's message into the interface language. The servers write Polish, and send some errors as a list.
 */
export function translateBackendError(t: Translator, message: unknown): string {
  const text = String(message);
  const whole = t.word("be_errors", text, "common");
  if (whole !== text) return whole;
  return Object.entries(t("be_errors_parts", "common")).reduce(
    (result, [phrase, translated]) => (translated ? result.replace(phrase, () => translated) : result),
    text,
  );
}
