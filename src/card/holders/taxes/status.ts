import { answers } from "@/services/answers";
import { api } from "@/services/api";
import { type Reply, RequestFailure } from "@/services/http";
import type { Id } from "@/services/values";
import { useAnswer } from "@/ui/use-answer";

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

/** What has become of the last request; with `every`, asked for again so many milliseconds after each answer. */
export const useTaxStatus = (personId: Id, cardRequestId: Id | undefined, every?: number) =>
  useAnswer({
    isPersonal: true,
    queryKey: keyOf(cardRequestId),
    every,
    // The first question waits as long as the others.
    staleTime: every,
    ask: async (options): Promise<Reply<PitRequestStatus>> => {
      if (!cardRequestId) return nothing;
      try {
        return await api.pit.requestStatus({ personId, cardRequestId }, options);
      } catch (failure) {
        const { error_message } = (failure instanceof RequestFailure && failure.response?.data) || {};
        if (String(error_message).toLowerCase() === NO_REQUEST) return nothing;
        throw failure;
      }
    },
    read: (status) => status,
    alerts: [
      "CARDS_PIT_REQUEST_STATUS_NETWORK_FAILED_ERROR",
      "CARDS_PIT_REQUEST_STATUS_NETWORK_FAILED_ERROR",
    ],
  });

/** The city has just said so; an answer that is still on its way is older. */
export async function knowTaxStatus(cardRequestId: Id, status: PitRequestStatus) {
  await answers.cancelQueries({ queryKey: keyOf(cardRequestId) });
  answers.setQueryData(keyOf(cardRequestId), status);
}

/** Asks after a request of which nobody knows whether it has arrived. */
export async function askTaxStatus(cardRequestId: Id): Promise<PitRequestStatus | undefined> {
  await answers.invalidateQueries({ queryKey: keyOf(cardRequestId) });
  return answers.getQueryData(keyOf(cardRequestId));
}

export const isUnderWay = (status: PitRequestStatus | undefined) =>
  status?.status === "pending" || status?.status === "processing";
