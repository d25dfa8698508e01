import type { Translator } from "@/i18n";
import { api } from "@/services/api";
import { ask } from "@/services/ask";
import type { RequestOptions } from "@/services/http";
import { endAnother, type SessionKeys } from "@/services/session";
import { readLogin } from "./login";

/**
 * For `deliver()`, when it is in doubt whether the city has taken a new password: it has if a login with it works. Returns
 * the session of that login if `needsSession` is set, else ends it at once.
 */
export async function findPassword(
  t: Translator,
  login: { email: string; password: string },
  options: RequestOptions,
  needsSession = false,
): Promise<Partial<SessionKeys> | null | undefined> {
  const { data, problem } = await ask(
    t,
    api.auth.login(login, options),
    ["LOGIN_NETWORK_FAILED_ERROR"],
    readLogin,
  );
  if (!data) return problem.why === "refused" ? null : undefined;
  const { session } = data;
  if (!session) return {};
  if (needsSession) return session;
  endAnother(session.token);
  return {};
}
