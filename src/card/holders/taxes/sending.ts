import { Common } from "@/common";
import type { Translator } from "@/i18n";
import { api } from "@/services/api";
import { deliver, type Problem } from "@/services/ask";
import { from, text } from "@/services/replies";
import { givenIn } from "@/services/values";
import type { PitAttachment } from "./evidence";
import {
  isUnderWay,
  loadTaxStatus,
  type PitRequestStatus,
  type Subject,
  storeTaxStatus,
  taxStatus,
} from "./status";

const STATES = ["pending", "processing", "rejected", "verified"];

export interface Proof {
  type: "online" | "stationary";
  onlineType?: "upo" | "file_attachment";
  referenceNumber?: string;
  files?: readonly PitAttachment[];
}

/** Shows the problem, with the tax service's own terms replaced by plain ones. */
function sayProblem(t: Translator, { why, alert = "" }: Problem) {
  const words = Object.entries<string>(t("pit_submitter.be_errors", "cards"));
  Common.setAlert({
    alert: why === "refused" ? words.reduce((text, [word, ours]) => text.replace(word, ours), alert) : alert,
  });
}

const isOfKind = ({ type, onlineType }: Proof, status: PitRequestStatus | undefined) =>
  status?.type === type && (status.online_type || undefined) === onlineType;

/** Sends the proof. Returns its new status, or nothing if the city hasn't got it. `before` is the status until then. */
export async function sendProof(t: Translator, subject: Subject, proof: Proof, before: PitRequestStatus) {
  const { data, problem } = await deliver(t, {
    what: `TaxProof ${subject.cardRequestId}`,
    sent: proof,
    send: () => api.pit.submitRequest({ ...subject, ...proof }),
    alerts: [
      "CARDS_PIT_SUBMIT_REQUEST_NETWORK_FAILED_ERROR",
      "CARDS_PIT_SUBMIT_REQUEST_NETWORK_UKNOWN_ERROR",
    ],
    read: from({ data: taxStatus }, ({ data: sent }) =>
      STATES.includes(`${sent.status}`) ? sent : undefined,
    ),
    async find(_, { sent }) {
      const status = await loadTaxStatus(subject);
      const isNews = isUnderWay(status) || status !== before;
      // A proof of another kind was sent from elsewhere.
      return status && (isNews && isOfKind(sent, status) ? status : null);
    },
  });
  if (!data) {
    sayProblem(t, problem);
    // A refusal may mean that there is a request already. This loads it, and the page shows it.
    loadTaxStatus(subject);
    return;
  }
  const { type, onlineType: online_type } = proof;
  const status = { type, online_type, ...givenIn(data) };
  await storeTaxStatus(subject.cardRequestId, status);
  return status;
}

/** Withdraws the request. True when there is none any more. */
export async function withdraw(t: Translator, subject: Subject) {
  const { problem } = await deliver(t, {
    what: `TaxProof taken back ${subject.cardRequestId}`,
    send: () => api.pit.cancelRequest(subject),
    alerts: [
      "CARDS_PIT_CANCEL_REQUEST_NETWORK_FAILED_ERROR",
      "CARDS_PIT_CANCEL_REQUEST_NETWORK_UKNOWN_ERROR",
    ],
    read: from({ status: text }, ({ status }) => status === "rejected" || undefined),
    async find() {
      const status = await loadTaxStatus(subject);
      return status && (!isUnderWay(status) || null);
    },
  });
  if (problem) sayProblem(t, problem);
  else await storeTaxStatus(subject.cardRequestId, {});
  return !problem;
}
