import { Common, settings } from "@/common";
import { appendFile } from "@/platform/upload";
import type { RequestOptions } from "../http";
import { address, type Id } from "./address";
import { once, requests } from "./client";

const REQUESTS = "/pit/verification-requests";

/** A document as the document picker gives it. */
export interface PickedDocument {
  uri: string;
  mimeType?: string;
  name: string;
  /** In bytes. */
  size?: number;
}

/** What a bad connection takes along in a millisecond, in bytes. */
const SLOWEST = 50;

/** Whose card the proof is for. */
interface Subject {
  personId: Id;
  cardRequestId: Id;
}

/** The tax service says no in words of its own, and for each field. */
const refuses = (options?: RequestOptions): RequestOptions => ({
  refusalIn: ({ error_message, error_messages }) => [error_message, error_messages],
  ...options,
});

/** The proof that somebody pays their taxes in the city. */
export const pit = {
  info: (options?: RequestOptions) => requests.get("/pit/info", options),
  points: (options?: RequestOptions) => requests.get("/pit/stationary-verification-points", options),
  requestStatus: ({ personId, cardRequestId }: Subject, options?: RequestOptions) =>
    requests.get(
      address(`${REQUESTS}/status`, { person_id: personId, card_request_id: cardRequestId, force_key: 1 }),
      options,
    ),
  cancelRequest: ({ personId, cardRequestId }: Subject, options?: RequestOptions) =>
    requests.post(
      `${REQUESTS}/cancel`,
      { force_key: 1, person_id: personId, card_request_id: cardRequestId },
      once(refuses(options)),
    ),
  async submitRequest(
    request: Subject & {
      type: string;
      onlineType?: string;
      referenceNumber?: string;
      files?: readonly PickedDocument[];
    },
    options?: RequestOptions,
  ) {
    const { personId, cardRequestId, type, onlineType, referenceNumber, files = [] } = request;
    const fields = { person_id: personId, card_request_id: cardRequestId, type };
    const online = { online_type: onlineType ?? null, reference_number: referenceNumber ?? null };
    if (files.length === 0)
      return requests.post(REQUESTS, { force_key: 1, ...fields, ...online }, once(refuses(options)));

    const form = new FormData();
    for (const [name, value] of Object.entries({ ...fields, ...online }))
      if (value || name in fields) form.append(name, String(value));
    for (const [index, { uri, mimeType, name }] of files.entries())
      await appendFile(form, `files[${index}]`, { uri, type: mimeType ?? "", name });
    return requests.postPure(settings.api + REQUESTS, form, {
      ...once(refuses(options)),
      headers: { "Content-Type": "multipart/form-data", Authorization: `Bearer ${Common.token}` },
      bypassData: true,
      extraTime: files.reduce((sum, { size = 0 }) => sum + size, 0) / SLOWEST,
    });
  },
};
