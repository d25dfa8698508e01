import { httpRequest, type RequestOptions } from "../http";
import { cityUrl, get } from "./client";

/** The grant for an account of the school register. Asks no question after a failure: the user can log in there. */
const grant = (path: string, parameters: string) =>
  httpRequest<unknown>({ url: `${cityUrl(path)}&${parameters}`, isQuiet: true });

export const education = {
  getLectionNameFilter: (options?: RequestOptions) => get("/education/filter", options),

  /** The city adds the secret that the register requires. It takes both values unencoded, the code in Base64. */
  exchangeLibrusCode: ({ code, redirectUri }: { code: string; redirectUri: string }) =>
    grant("/education/librus_oauth_step_2", `redirect_uri=${redirectUri}&code=${code}`),
  refreshLibrusToken: (refreshToken: string) =>
    grant("/education/librus_oauth_refresh", `refresh_token=${refreshToken}`),
};
