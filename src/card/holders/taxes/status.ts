import type { AlertKey } from "@/i18n";
import { answers, fetchAnswer } from "@/services/answers";
import { api } from "@/services/api";
import { type Reply, RequestFailure, type RequestOptions } from "@/services/http";
import { from, type Read, record, text } from "@/services/replies";
import type { Id } from "@/services/values";
import { useAnswer } from "@/ui/answer/use-answer";

/** The holder, and the request for a card that depends on their taxes. */
export interface Subject {
  personId: Id;
  cardRequestId: Id;
}

/** The state of the proof that the holder pays taxes here. Without a request, it has no `status`. */
export const taxStatus = record(
  {},
  {
    status: text,
    /** "online" or "stationary". */
    type: text,
    /** "upo" for the number of a receipt, "file_attachment" for documents. */
    online_type: text,
    /** The reason for a refusal. */
    verification_result: text,
  },
);
export interface PitRequestStatus extends Read<typeof taxStatus> {}

const NO_REQUEST = "wniosek weryfikacyjny nie został znaleziony";
const reasonIn = from({ error_message: text }, (reply) => reply.error_message.toLowerCase());
const nothing = { status: 200, headers: {}, data: {} };

const keyOf = (cardRequestId: Id | undefined) => ["tax status", String(cardRequestId)];

const statusOf = (personId: Id, cardRequestId: Id | undefined) => ({
  queryKey: keyOf(cardRequestId),
  ask: async (options: RequestOptions): Promise<Reply> => {
    if (!cardRequestId) return nothing;
    try {
      return await api.pit.requestStatus({ personId, cardRequestId }, options);
    } catch (failure) {
      const refusal = failure instanceof RequestFailure && reasonIn(failure.response?.data, []);
      if (refusal === NO_REQUEST) return nothing;
      throw failure;
    }
  },
  read: taxStatus,
  alerts: [
    "CARDS_PIT_REQUEST_STATUS_NETWORK_FAILED_ERROR",
    "CARDS_PIT_REQUEST_STATUS_NETWORK_FAILED_ERROR",
  ] satisfies [AlertKey, AlertKey],
});

/** The status of the last request. With `every`, it is asked for again so many milliseconds after each answer. */
export const useTaxStatus = (personId: Id, cardRequestId: Id | undefined, every?: number) =>
  // The first request waits just as long.
  useAnswer({ ...statusOf(personId, cardRequestId), isPersonal: true, every, staleTime: every });

/** Stores a status that the city has just sent. Answers still on their way are older, and dropped. */
export async function storeTaxStatus(cardRequestId: Id, status: PitRequestStatus) {
  await answers.cancelQueries({ queryKey: keyOf(cardRequestId) });
  answers.setQueryData(keyOf(cardRequestId), status);
}

/** Loads the status anew; `undefined` if the city doesn't answer. */
export async function loadTaxStatus({ personId, cardRequestId }: Subject) {
  const question = statusOf(personId, cardRequestId);
  try {
    await fetchAnswer(question);
    return answers.getQueryData<PitRequestStatus>(question.queryKey);
  } catch {}
}

export const isUnderWay = (status: PitRequestStatus | undefined) =>
  status?.status === "pending" || status?.status === "processing";
