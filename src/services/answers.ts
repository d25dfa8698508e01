import {
  onlineManager,
  QueryClient,
  type QueryFunctionContext,
  type QueryKey,
  QueryObserver,
} from "@tanstack/react-query";
import { type AlertKey, type Translator, translateBackendError } from "@/i18n";
import { onNetworkChange } from "@/platform/network";
import { type Reply as Came, RequestFailure, type RequestOptions } from "./http";
import { readReply } from "./replies";
import { onSession } from "./session";
import { errorsIn } from "./text";

/**
 * The cache of the city's answers, shared by all screens. The HTTP layer repeats requests and watches the network, so
 * the query client does neither.
 */
export const answers = new QueryClient({
  defaultOptions: {
    queries: { retry: false, networkMode: "always", refetchOnReconnect: true, refetchOnWindowFocus: false },
  },
});

onlineManager.setEventListener((setOnline) => onNetworkChange(({ connected }) => setOnline(connected)));

/** Asks for all answers again, after a sign-in or a change of language. The old ones show until the new ones come. */
export async function refetchAnswers() {
  await answers.cancelQueries();
  await answers.invalidateQueries();
}

onSession("begins", refetchAnswers);
onSession("ends", () => {
  answers.resetQueries();
  // `resetQueries` restores the `initialData` of a query; that may belong to the user who has signed out.
  for (const question of answers.getQueryCache().getAll())
    question.setState({ data: undefined, dataUpdatedAt: 0, status: "pending" });
});

export interface Question<Reply, Answer> {
  ask: (options: RequestOptions) => Promise<Came<Reply>>;
  /** Takes the answer out of the reply, or gives nothing if it isn't there: `from({ posts: list(post) }, …)`. */
  read: (reply: Reply, faults: string[]) => Answer | undefined;
  /** The texts of the section `alerts` for a request that failed, and for a reply without what is wanted. */
  alerts: [failed: AlertKey, nothing: AlertKey];
  /** Called with each new answer, for what else changes with it. */
  onAnswer?: (answer: Answer) => void;
  /** The user doesn't wait for it: one attempt, and no question whether to try again. */
  isQuiet?: boolean;
  /** If the city refuses, its own words are shown. */
  tellsWhy?: boolean;
}

/** The city refuses, and its own words say why. `read` may throw it too. */
export class Refusal extends Error {}

/** The message for an answer that didn't come. */
export const alertTextOf = (t: Translator, error: Error) =>
  error instanceof Refusal
    ? translateBackendError(t, error.message)
    : t.text(error.message as AlertKey, "alerts");

/**
 * Asks the city; without a network, as soon as there is one again. If an earlier answer is there, a failure asks no
 * questions. The message of the error is the key of its text in `alerts`.
 */
export async function answerTo<Reply, Answer>(
  { ask, read, alerts: [failed, nothing], onAnswer, isQuiet, tellsWhy }: Question<Reply, Answer>,
  { client, queryKey, signal }: QueryFunctionContext,
  isLookedAt?: () => boolean,
): Promise<Answer> {
  const once = isQuiet || client.getQueryData(queryKey) !== undefined;
  const reply = async (): Promise<Came<Reply>> => {
    try {
      return await ask({ once, signal, isLookedAt });
    } catch (failure) {
      const { why, refusal }: Partial<RequestFailure> = failure instanceof RequestFailure ? failure : {};
      if (why === "offline" && !signal.aborted) return reply();
      const [error] = tellsWhy ? errorsIn(refusal) : [];
      throw error ? new Refusal(error.text) : new Error(failed, { cause: failure });
    }
  };
  const answer = readReply(await reply(), read);
  if (answer === undefined) throw new Error(nothing);
  onAnswer?.(answer);
  return answer;
}

/** Fetches an answer outside a component. One that is still fresh comes from the cache. */
export async function fetchAnswer<Reply, Answer>(
  asked: Question<Reply, Answer> & { queryKey: QueryKey; staleTime?: number },
): Promise<Answer> {
  const { queryKey, staleTime } = asked;
  // A request ends with the last component that shows its answer. As an observer, the caller keeps it going.
  const stopObserving = new QueryObserver(answers, { queryKey, enabled: false }).subscribe(() => {});
  try {
    return await answers.fetchQuery({ queryKey, staleTime, queryFn: (context) => answerTo(asked, context) });
  } finally {
    stopObserving();
  }
}
