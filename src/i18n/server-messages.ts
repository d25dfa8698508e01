import type { Translator } from "./translator";

/** A server's message in the interface language. The servers speak Polish, and send some errors as a list. */
export function translateBackendError(t: Translator, message: unknown): string {
  const text = String(message);
  const whole: Record<string, string | false> = t("be_errors", "common");
  if (Object.hasOwn(whole, text) && whole[text]) return whole[text];
  const phrases: Record<string, string | false> = t("be_errors_parts", "common");
  return Object.entries(phrases).reduce(
    (result, [phrase, translated]) => (translated ? result.replace(phrase, () => translated) : result),
    text,
  );
}
