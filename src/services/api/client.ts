import { Common, settings } from "@/common";
import { langs } from "@/i18n";
import { device } from "@/platform/device";
import { type HttpRequest, httpRequest, type RefusalIn, type WithChanges } from "../http";
import { address, type Query } from "./address";

export type Fields = Record<string, unknown>;

export interface Wanted extends Omit<HttpRequest, "url" | "method" | "body"> {
  query?: Query;
  body?: Fields;
}

/** The full address at the city's server, with the server variant as its first parameter. */
export const cityUrl = (path: string, query?: Query) =>
  settings.api + address(path, { besrv: Common.debugSrv, ...query });

/** For a reply that names a refusal in its field `error`. */
export const refusalInError: RefusalIn = ({ error }) => error;

/** The same for its field `info.error`. */
export const refusalInInfo: RefusalIn = ({ info }) => info?.error;

/**
 * Asks the city's server: `get("/plants/list", { session: true, query: { page: 1 }, ...options })`. The feature that asks
 * declares the reply, and reads it through that (`services/replies.ts`). Where such a request changes something, say
 * so with `changes`.
 */
export const get = <Reply = unknown>(path: string, { query, ...wanted }: Omit<Wanted, "body"> = {}) =>
  httpRequest<Reply>({ url: cityUrl(path, query), ...wanted });

/** Sends a form to the city's server. */
export const post = <Reply = unknown>(path: string, { query = {}, body, ...wanted }: Wanted & WithChanges) =>
  httpRequest<Reply>({
    method: "POST",
    url: settings.api + address(path, query),
    body: { besrv: Common.debugSrv, ...body },
    ...wanted,
  });

export const getLangTitles = () => langs.map(({ title }) => title);

/** Identifies a guest by the phone. */
export const installationId = device.installationId;
