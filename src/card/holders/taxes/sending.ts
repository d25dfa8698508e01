import { Common } from "@/common";
import type { Translator } from "@/i18n";
import { api } from "@/services/api";
import { ask, type Problem } from "@/services/ask";
import type { Id } from "@/services/values";
import type { PitAttachment } from "./evidence";
import { askTaxStatus, isUnderWay, knowTaxStatus, type PitRequestStatus } from "./status";

const STATES = ["pending", "processing", "rejected", "verified"];

export interface Subject {
  personId: Id;
  cardRequestId: Id;
}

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

/**
 * Gives what the city says of the proof, also if it has only said so when it was asked after it; nothing when it hasn't
 * got it. `before` is how things stood until then.
 */
export async function sendProof(t: Translator, subject: Subject, proof: Proof, before: PitRequestStatus) {
  const { data, problem } = await ask(
    t,
    api.pit.submitRequest({ ...subject, ...proof }),
    ["CARDS_PIT_SUBMIT_REQUEST_NETWORK_FAILED_ERROR", "CARDS_PIT_SUBMIT_REQUEST_NETWORK_UKNOWN_ERROR"],
    ({ data: sent }: { data?: PitRequestStatus }) => (STATES.includes(`${sent?.status}`) ? sent : undefined),
  );
  if (data) {
    const { type, onlineType: online_type } = proof;
    const status = { type, online_type, ...data };
    await knowTaxStatus(subject.cardRequestId, status);
    return status;
  }
  const status = await askTaxStatus(subject.cardRequestId);
  const isNews = isUnderWay(status) || (problem.why === "in doubt" && status !== before);
  // Somebody else may have sent another one.
  if (isNews && isOfKind(proof, status)) return status;
  tell(t, problem);
}

/** Takes the request back; true when there is none any more. */
export async function withdraw(t: Translator, subject: Subject) {
  const { problem } = await ask(
    t,
    api.pit.cancelRequest(subject),
    ["CARDS_PIT_CANCEL_REQUEST_NETWORK_FAILED_ERROR", "CARDS_PIT_CANCEL_REQUEST_NETWORK_UKNOWN_ERROR"],
    ({ status }) => status === "rejected" || undefined,
  );
  if (!problem) await knowTaxStatus(subject.cardRequestId, {});
  else if (isUnderWay(await askTaxStatus(subject.cardRequestId))) {
    tell(t, problem);
    return false;
  }
  return true;
}
