import type { Translator } from "@/i18n";
import { api } from "@/services/api";
import { ask } from "@/services/ask";
import type { RequestOptions } from "@/services/http";
import { endAnother, type SessionKeys } from "@/services/session";
import { readLogin } from "./login";

/**
 * For `find` of `deliver()`, when it is in doubt whether the city has taken a new password: it has if a login with it works.
 * Returns the session of that login if `needsSession` is set, else ends it at once.
 */
export const findPassword =
  (t: Translator, needsSession = false) =>
  async (
    options: RequestOptions,
    login: { email: string; password: string },
  ): Promise<Partial<SessionKeys> | null | undefined> => {
    const request = api.auth.login(login, options);
    const { data, problem } = await ask(t, request, ["LOGIN_NETWORK_FAILED_ERROR"], readLogin);
    if (!data) return problem.why === "refused" ? null : undefined;
    const { session } = data;
    if (!session) return {};
    if (needsSession) return session;
    endAnother(session.token);
    return {};
  };
