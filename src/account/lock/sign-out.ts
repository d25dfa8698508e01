import type { Translator } from "@/i18n";
import { confirm } from "@/services/confirm";
import { logout } from "@/services/session";

/** The promise ends after a "no", or once the user is signed out: until then the button shows that it is at work. */
export async function askToSignOut(
  t: Translator,
  question: "PIN_LOGOUT_QUESTION" | "BIOMETRICS_LOGOUT_QUESTION",
  screen: string,
) {
  const isSure = await confirm(t.text(`${question}_TITLE`, "alerts"), t.text(question, "alerts"), screen);
  if (isSure) await logout();
}
