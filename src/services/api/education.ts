import type { LectionBadge } from "../education";
import { httpRequest, type RequestOptions } from "../http";
import { cityUrl, get } from "./client";

/** What opens an account of the school register, in the words of OAuth. */
export interface RegisterGrant {
  access_token?: string;
  token_type?: string;
  refresh_token?: string;
}

/** Nobody is asked whether to try again: without a grant the person logs in at the register itself. */
const grant = (path: string, parameters: string) =>
  httpRequest<RegisterGrant>({ url: `${cityUrl(path)}&${parameters}`, isQuiet: true });

export const education = {
  getLectionNameFilter: (options?: RequestOptions) =>
    get<{ filter?: Record<string, LectionBadge> }>("/education/filter", options),

  /** The city keeps the secret that the register wants to see. It takes both values as they are, the code in Base64. */
  exchangeLibrusCode: ({ code, redirectUri }: { code: string; redirectUri: string }) =>
    grant("/education/librus_oauth_step_2", `redirect_uri=${redirectUri}&code=${code}`),
  refreshLibrusToken: (refreshToken: string) =>
    grant("/education/librus_oauth_refresh", `refresh_token=${refreshToken}`),
};
