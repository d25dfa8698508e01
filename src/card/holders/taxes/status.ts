import type { AlertKey } from "@/i18n";
import { answers, fetchAnswer } from "@/services/answers";
import { api } from "@/services/api";
import { type Reply, RequestFailure, type RequestOptions } from "@/services/http";
import type { Id } from "@/services/values";
import { useAnswer } from "@/ui/answer/use-answer";

/** Whose taxes it is about, and the card that they need for it. */
export interface Subject {
  personId: Id;
  cardRequestId: Id;
}

/** Whether the city believes that somebody pays their taxes here. Without a request it has no status. */
export interface PitRequestStatus {
  status?: string;
  /** "online" or "stationary". */
  type?: string | null;
  /** "upo" for the number of a receipt, "file_attachment" for documents. */
  online_type?: string | null;
  /** Why it doesn't. */
  verification_result?: string;
}

const NO_REQUEST = "wniosek weryfikacyjny nie został znaleziony";
const nothing = { status: 200, headers: {}, data: {} };

const keyOf = (cardRequestId: Id | undefined) => ["tax status", String(cardRequestId)];

const statusOf = (personId: Id, cardRequestId: Id | undefined) => ({
  queryKey: keyOf(cardRequestId),
  ask: async (options: RequestOptions): Promise<Reply<PitRequestStatus>> => {
    if (!cardRequestId) return nothing;
    try {
      return await api.pit.requestStatus({ personId, cardRequestId }, options);
    } catch (failure) {
      const { error_message } = (failure instanceof RequestFailure && failure.response?.data) || {};
      if (String(error_message).toLowerCase() === NO_REQUEST) return nothing;
      throw failure;
    }
  },
  read: (status: PitRequestStatus) => status,
  alerts: [
    "CARDS_PIT_REQUEST_STATUS_NETWORK_FAILED_ERROR",
    "CARDS_PIT_REQUEST_STATUS_NETWORK_FAILED_ERROR",
  ] satisfies [AlertKey, AlertKey],
});

/** What has become of the last request; with `every`, asked for again so many milliseconds after each answer. */
export const useTaxStatus = (personId: Id, cardRequestId: Id | undefined, every?: number) =>
  // The first question waits as long as the others.
  useAnswer({ ...statusOf(personId, cardRequestId), isPersonal: true, every, staleTime: every });

/** The city has just said so; an answer that is still on its way is older. */
export async function knowTaxStatus(cardRequestId: Id, status: PitRequestStatus) {
  await answers.cancelQueries({ queryKey: keyOf(cardRequestId) });
  answers.setQueryData(keyOf(cardRequestId), status);
}

/** Asks anew. Nothing if the city doesn't say. */
export async function askTaxStatus({ personId, cardRequestId }: Subject) {
  const question = statusOf(personId, cardRequestId);
  try {
    await fetchAnswer(question);
    return answers.getQueryData<PitRequestStatus>(question.queryKey);
  } catch {}
}

export const isUnderWay = (status: PitRequestStatus | undefined) =>
  status?.status === "pending" || status?.status === "processing";
