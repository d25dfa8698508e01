import { Common } from "@/common";
import type { Translator } from "@/i18n";
import { api } from "@/services/api";
import { deliver, type Problem } from "@/services/ask";
import type { PitAttachment } from "./evidence";
import { askTaxStatus, isUnderWay, knowTaxStatus, type PitRequestStatus, type Subject } from "./status";

const STATES = ["pending", "processing", "rejected", "verified"];

export interface Proof {
  type: "online" | "stationary";
  onlineType?: "upo" | "file_attachment";
  referenceNumber?: string;
  files?: readonly PitAttachment[];
}

/** The tax service's own words, as the person reads them. */
function tell(t: Translator, { why, alert = "" }: Problem) {
  const words = Object.entries<string>(t("pit_submitter.be_errors", "cards"));
  Common.setAlert({
    alert: why === "refused" ? words.reduce((text, [word, ours]) => text.replace(word, ours), alert) : alert,
  });
}

const isOfKind = ({ type, onlineType }: Proof, status: PitRequestStatus | undefined) =>
  status?.type === type && (status.online_type || undefined) === onlineType;

/** Gives what the city says of the proof; nothing when it hasn't got it. `before` is how things stood until then. */
export async function sendProof(t: Translator, subject: Subject, proof: Proof, before: PitRequestStatus) {
  const { data, problem } = await deliver(t, {
    what: `TaxProof ${subject.cardRequestId}`,
    send: () => api.pit.submitRequest({ ...subject, ...proof }),
    alerts: [
      "CARDS_PIT_SUBMIT_REQUEST_NETWORK_FAILED_ERROR",
      "CARDS_PIT_SUBMIT_REQUEST_NETWORK_UKNOWN_ERROR",
    ],
    read: ({ data: sent }: { data?: PitRequestStatus }) =>
      STATES.includes(`${sent?.status}`) ? sent : undefined,
    async find() {
      const status = await askTaxStatus(subject);
      const isNews = isUnderWay(status) || status !== before;
      // Somebody else may have sent another one.
      return status && (isNews && isOfKind(proof, status) ? status : null);
    },
  });
  if (!data) {
    tell(t, problem);
    // A refusal may mean that there is a request already: then the page shows that.
    askTaxStatus(subject);
    return;
  }
  const { type, onlineType: online_type } = proof;
  const status = { type, online_type, ...data };
  await knowTaxStatus(subject.cardRequestId, status);
  return status;
}

/** Takes the request back; true when there is none any more. */
export async function withdraw(t: Translator, subject: Subject) {
  const { problem } = await deliver(t, {
    what: `TaxProof taken back ${subject.cardRequestId}`,
    send: () => api.pit.cancelRequest(subject),
    alerts: [
      "CARDS_PIT_CANCEL_REQUEST_NETWORK_FAILED_ERROR",
      "CARDS_PIT_CANCEL_REQUEST_NETWORK_UKNOWN_ERROR",
    ],
    read: ({ status }) => status === "rejected" || undefined,
    async find() {
      const status = await askTaxStatus(subject);
      return status && (!isUnderWay(status) || null);
    },
  });
  if (problem) tell(t, problem);
  else await knowTaxStatus(subject.cardRequestId, {});
  return !problem;
}
