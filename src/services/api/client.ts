import { Common, settings } from "@/common";
import { langs } from "@/i18n";
import { device } from "@/platform/device";
import { httpGet, httpPost, type RequestOptions, type Result } from "../http";

export type Fields = Record<string, unknown>;

// biome-ignore lint/suspicious/noExplicitAny: what an operation doesn't declare, the feature that calls it does
type Undeclared = any;

/** The address with the server variant as its first parameter. */
export const withVariant = (address: string) => {
  const variant = `?besrv=${Common.debugSrv}`;
  return address.includes("?") ? address.replace("?", `${variant}&`) : address + variant;
};

/** The whole address of something that the city's server gives. */
export const cityUrl = (path: string) => withVariant(settings.api + path);

/** For what changes something at the city, and does no harm if it is done again. */
export const changes = (options?: RequestOptions): RequestOptions => ({ changes: true, ...options });

/**
 * For what must not happen twice. No answer doesn't mean that nothing was done, so the person decides whether to send it
 * again.
 */
export const once = (options?: RequestOptions): RequestOptions => ({ once: true, ...changes(options) });

/** For a reply that names a refusal in its field `error`. */
export const refusesByError = (options?: RequestOptions): RequestOptions => ({
  refusalIn: ({ error }) => error,
  ...options,
});

/** The helpers that every operation is made of. */
export const requests = {
  getPure: <Reply = Undeclared>(url: string, options: RequestOptions = {}): Promise<Result<Reply>> =>
    httpGet(url, false, Common.networkRetries, Common.errorNetworkRetry, false, options),

  postPure: <Reply = Undeclared>(
    url: string,
    body: object = {},
    options: RequestOptions = {},
  ): Promise<Result<Reply>> =>
    httpPost(url, body, Common.networkRetries, Common.errorNetworkRetry, false, options),

  get: <Reply = Undeclared>(path: string, options?: RequestOptions) =>
    requests.getPure<Reply>(cityUrl(path), options),

  /** `force_key: 1` among the fields marks a request that needs the session; nobody signed in, it goes without. */
  post<Reply = Undeclared>(path: string, fields: Fields = {}, options?: RequestOptions) {
    const body: Fields = { besrv: Common.debugSrv, ...fields };
    if (body.force_key) {
      if (Common.key) body.force_key = Common.key;
      else delete body.force_key;
    }
    return requests.postPure<Reply>(settings.api + path, body, options);
  },
};

/** The session's mark, for requests that work without a session too. */
export const whileSignedIn = () => (Common.key ? 1 : undefined);

export const getLangTitles = () => langs.map(({ title }) => title);

/** Names a person who isn't signed in. */
export const installationId = device.installationId;
