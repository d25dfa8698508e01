import { Common } from "@/common";
import { langs } from "@/i18n";
import { device } from "@/platform/device";
import { httpGet, httpPost, type RequestOptions, type Result } from "../http";

/** The name of the calling screen; a question about the request shows only while that screen is in front. */
export type WhenFocused = string | false | undefined;

export type Fields = Record<string, unknown>;

const questionFor = (whenFocused: WhenFocused) => () => Common.errorNetworkRetry(whenFocused);

/** The address with the server variant as its first parameter. */
export const withVariant = (address: string) => {
  const variant = `?besrv=${Common.debugSrv}`;
  return address.includes("?") ? address.replace("?", `${variant}&`) : address + variant;
};

/** The helpers that every operation is made of. */
export const requests = {
  getPure: (whenFocused: WhenFocused, url: string, options: RequestOptions = {}): Promise<Result> =>
    httpGet(url, false, Common.networkRetries, questionFor(whenFocused), false, options),

  postPure: (
    whenFocused: WhenFocused,
    url: string,
    body: object = {},
    options: RequestOptions = {},
  ): Promise<Result> => httpPost(url, body, Common.networkRetries, questionFor(whenFocused), false, options),

  /** With `onlyUrl` it gives the finished address and sends nothing. */
  get<OnlyUrl extends boolean = false>(
    whenFocused: WhenFocused,
    path: string,
    options: RequestOptions = {},
    onlyUrl?: OnlyUrl,
  ) {
    const url = withVariant(Common.proxyURL + path);
    return (onlyUrl ? url : requests.getPure(whenFocused, url, options)) as OnlyUrl extends true
      ? string
      : Promise<Result>;
  },

  /** `force_key: 1` among the fields marks a request that needs the session; nobody signed in, it goes without. */
  post(
    whenFocused: WhenFocused,
    path: string,
    fields: Fields = {},
    options: RequestOptions = {},
  ): Promise<Result> {
    const body: Fields = { besrv: Common.debugSrv, ...fields };
    if (body.force_key) {
      if (Common.key) body.force_key = Common.key;
      else delete body.force_key;
    }
    return requests.postPure(whenFocused, Common.proxyURL + path, body, options);
  },
};

/** The session's mark, for requests that work without a session too. */
export const whileSignedIn = () => (Common.key ? 1 : undefined);

export const getLangTitles = () => langs.map(({ title }) => title);

/** Names a person who isn't signed in. */
export const installationId = device.installationId;
