import type { Translator } from "@/i18n";
import { api } from "@/services/api";
import { ask } from "@/services/ask";
import type { RequestOptions } from "@/services/http";

/**
 * For `deliver()`, when it is in doubt whether the city has taken a new password: it has if a login with it works. Returns
 * the session of that login.
 */
export async function findPassword(
  t: Translator,
  login: { email: string; password: string },
  options: RequestOptions,
) {
  const { data, problem } = await ask(t, api.auth.login(login, options), ["LOGIN_NETWORK_FAILED_ERROR"]);
  return data ?? (problem.why === "refused" ? null : undefined);
}
