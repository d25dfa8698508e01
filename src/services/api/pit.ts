import { Common } from "@/common";
import { appendFile } from "@/platform/upload";
import { address, type Id } from "./address";
import { requests, type WhenFocused } from "./client";

const REQUESTS = "/pit/verification-requests";

/** A document as the document picker gives it. */
export interface PickedDocument {
  uri: string;
  mimeType?: string;
  name: string;
}

/** The proof that somebody pays their taxes in the city. */
export const pit = {
  info: (whenFocused: WhenFocused) => requests.get(whenFocused, "/pit/info"),
  points: (whenFocused: WhenFocused) => requests.get(whenFocused, "/pit/stationary-verification-points"),
  requestStatus: (whenFocused: WhenFocused, personId: Id, cardRequestId: Id) =>
    requests.get(
      whenFocused,
      address(`${REQUESTS}/status`, { person_id: personId, card_request_id: cardRequestId, force_key: 1 }),
    ),
  cancelRequest: (whenFocused: WhenFocused, personId: Id, cardRequestId: Id) =>
    requests.post(whenFocused, `${REQUESTS}/cancel`, {
      force_key: 1,
      person_id: personId,
      card_request_id: cardRequestId,
    }),
  async submitRequest(
    whenFocused: WhenFocused,
    personId: Id,
    cardRequestId: Id,
    type: string,
    onlineType: string | null = null,
    referenceNumber: string | null = null,
    files: readonly PickedDocument[] | null = null,
  ) {
    const fields = { person_id: personId, card_request_id: cardRequestId, type };
    const online = { online_type: onlineType, reference_number: referenceNumber };
    if (!files?.length) return requests.post(whenFocused, REQUESTS, { force_key: 1, ...fields, ...online });

    const form = new FormData();
    for (const [name, value] of Object.entries({ ...fields, ...online }))
      if (value || name in fields) form.append(name, String(value));
    for (const [index, { uri, mimeType, name }] of files.entries())
      await appendFile(form, `files[${index}]`, { uri, type: mimeType ?? "", name });
    return requests.postPure(whenFocused, Common.proxyURL + REQUESTS, form, {
      headers: { "Content-Type": "multipart/form-data", Authorization: `Bearer ${Common.token}` },
      bypassData: true,
    });
  },
};
