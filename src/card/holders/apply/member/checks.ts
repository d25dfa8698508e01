import type { ErrorName } from "@/account";
import type { TextKey, Translator } from "@/i18n";

/** Errors that this wizard words in its own way. The others have the words that all registrations share. */
const names: { [name in ErrorName]?: TextKey<"cards", "errors"> } = {
  no_password: "no_pass1",
  no_password_repeat: "no_pass_repeat1",
  bad_password_repeat: "bad_pass_repeat2",
  bad_email_repeat: "bad_email_repeat1",
  no_city: "no_city1",
  bad_phone: "no_phone",
};

export const errorText = (t: Translator) => (error: ErrorName) =>
  t.text(`errors.${names[error] ?? (error as TextKey<"cards", "errors">)}`, "cards");
