import { Common } from "@/common";
import type { Translator } from "@/i18n";
import { api } from "@/services/api";
import { deliver, type Problem } from "@/services/ask";
import { from, text } from "@/services/replies";
import { givenIn } from "@/services/values";
import type { Form } from "@/ui/form";
import type { Entered, PitAttachment } from "./evidence";
import {
  isUnderWay,
  loadTaxStatus,
  type PitRequestStatus,
  type Subject,
  storeTaxStatus,
  taxStatus,
} from "./status";

const STATES = ["pending", "processing", "rejected", "verified"];

interface Proof {
  type: "online" | "stationary";
  onlineType?: "upo" | "file_attachment";
  referenceNumber?: string;
  files?: readonly PitAttachment[];
}

/** Shows the problem, with the tax service's own terms replaced by plain ones. */
export function sayProblem(t: Translator, { why, alert = "" }: Problem) {
  const words = Object.entries<string>(t("pit_submitter.be_errors", "cards"));
  Common.setAlert({
    alert: why === "refused" ? words.reduce((text, [word, ours]) => text.replace(word, ours), alert) : alert,
  });
}

/** What has been entered, as it is sent. */
function proofIn({ method, isByNumber, upo, files }: Entered): Proof {
  if (method !== "online") return { type: "stationary" };
  return isByNumber
    ? { type: "online", onlineType: "upo", referenceNumber: upo }
    : { type: "online", onlineType: "file_attachment", files };
}

/** For `deliver()`. `before` is the status until then. */
export const findProof =
  (subject: Subject, form: Form<Entered>) => async (_: unknown, before: PitRequestStatus) => {
    const { type, onlineType } = proofIn(form.values);
    const status = await loadTaxStatus(subject);
    const isNews = isUnderWay(status) || JSON.stringify(status) !== JSON.stringify(before);
    // A proof of another kind was sent from elsewhere.
    const isOfKind = status?.type === type && (status.online_type || undefined) === onlineType;
    return status && (isNews && isOfKind ? status : null);
  };

/** For `deliver()`. `before` is the status until then. */
export const submissionOf = (subject: Subject, entered: Entered, before: PitRequestStatus) => ({
  clue: before,
  send: () => api.pit.submitRequest({ ...subject, ...proofIn(entered) }),
  alerts: [
    "CARDS_PIT_SUBMIT_REQUEST_NETWORK_FAILED_ERROR",
    "CARDS_PIT_SUBMIT_REQUEST_NETWORK_UKNOWN_ERROR",
  ] as const,
  read: from({ data: taxStatus }, ({ data: sent }) => (STATES.includes(`${sent.status}`) ? sent : undefined)),
});

/** Keeps what the city has answered to the proof, and gives the whole status. */
export async function storeProof(subject: Subject, form: Form<Entered>, answer: PitRequestStatus) {
  const { type, onlineType: online_type } = proofIn(form.values);
  const status = { type, online_type, ...givenIn(answer) };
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
      return status && (!status.status || status.status === "rejected" || null);
    },
  });
  if (problem) sayProblem(t, problem);
  else {
    await storeTaxStatus(subject.cardRequestId, {});
    // The city may keep it as refused: that must not look like its answer to the next one.
    loadTaxStatus(subject);
  }
  return !problem;
}
