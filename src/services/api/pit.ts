import { settings } from "@/common";
import { appendFile } from "@/platform/upload";
import { httpRequest, type RefusalIn, type RequestOptions } from "../http";
import type { Id } from "./address";
import { get, post } from "./client";

const REQUESTS = "/pit/verification-requests";

/** A document as the document picker gives it. */
export interface PickedDocument {
  uri: string;
  mimeType?: string;
  name: string;
  /** In bytes. */
  size?: number;
}

/** The person whose card the proof is for. */
interface Subject {
  personId: Id;
  cardRequestId: Id;
}

/** The tax service has its own format for refusals, by field. */
const refusalInFields: RefusalIn = ({ error_message, error_messages }) => [error_message, error_messages];

/** The proof that a resident pays taxes in the city. */
export const pit = {
  info: (options?: RequestOptions) => get("/pit/info", options),
  points: (options?: RequestOptions) => get("/pit/stationary-verification-points", options),
  requestStatus: ({ personId, cardRequestId }: Subject, options?: RequestOptions) =>
    get(`${REQUESTS}/status`, {
      session: true,
      query: { person_id: personId, card_request_id: cardRequestId },
      ...options,
    }),
  cancelRequest: ({ personId, cardRequestId }: Subject, options?: RequestOptions) =>
    post(`${REQUESTS}/cancel`, {
      session: true,
      body: { person_id: personId, card_request_id: cardRequestId },
      changes: "once",
      refusalIn: refusalInFields,
      ...options,
    }),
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
      return post(REQUESTS, {
        session: true,
        body: { ...fields, ...online },
        changes: "once",
        refusalIn: refusalInFields,
        ...options,
      });

    const form = new FormData();
    for (const [name, value] of Object.entries({ ...fields, ...online }))
      if (value || name in fields) form.append(name, String(value));
    for (const [index, { uri, mimeType, name }] of files.entries())
      await appendFile(form, `files[${index}]`, { uri, type: mimeType ?? "", name });
    return httpRequest({
      method: "POST",
      url: settings.api + REQUESTS,
      session: true,
      body: form,
      fileSize: files.reduce((sum, { size = 0 }) => sum + size, 0),
      changes: "once",
      refusalIn: refusalInFields,
      ...options,
    });
  },
};
