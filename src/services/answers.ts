import {
  onlineManager,
  QueryClient,
  type QueryFunctionContext,
  type QueryKey,
  QueryObserver,
} from "@tanstack/react-query";
import { type AlertKey, type Translator, translateBackendError } from "@/i18n";
import { onNetworkChange } from "@/platform/network";
import { type Reply as Came, RequestFailure, type RequestOptions, readSafely } from "./http";
import { onSession } from "./session";
import { objectionsIn } from "./text";

/** What the city has answered, for all screens. The HTTP layer repeats requests and knows the network. */
export const answers = new QueryClient({
  defaultOptions: {
    queries: { retry: false, networkMode: "always", refetchOnReconnect: true, refetchOnWindowFocus: false },
  },
});

onlineManager.setEventListener((setOnline) => onNetworkChange(({ connected }) => setOnline(connected)));

/** The person or the language is another one. What is there stays until the new answer comes. */
export async function askAnew() {
  await answers.cancelQueries();
  await answers.invalidateQueries();
}

onSession("begins", askAnew);
onSession("ends", () => {
  answers.resetQueries();
  // A question that has begun with a known answer has that one back now.
  for (const question of answers.getQueryCache().getAll())
    question.setState({ data: undefined, dataUpdatedAt: 0, status: "pending" });
});

export interface Question<Reply, Answer> {
  ask: (options: RequestOptions) => Promise<Came<Reply>>;
  /** What is wanted of the reply; nothing if it isn't there. */
  read: (reply: Reply) => Answer | undefined;
  /** The texts of the section `alerts` for a request that failed, and for a reply without what is wanted. */
  alerts: [failed: AlertKey, nothing: AlertKey];
  /** The person waits for nothing: one attempt, and no question whether to try again. */
  isQuiet?: boolean;
  /** If the city refuses, its own words say why. */
  tellsWhy?: boolean;
}

/** The city says in its own words why it doesn't answer; `read` may throw it too. */
export class Refusal extends Error {}

/** What to tell the person about an answer that didn't come. */
export const alertTextOf = (t: Translator, error: Error) =>
  error instanceof Refusal
    ? translateBackendError(t, error.message)
    : t.text(error.message as AlertKey, "alerts");

/**
 * Asks the city, without a network as soon as there is one again. Whoever has an answer already isn't bothered with
 * questions when the next one doesn't come. The error's message is the key of the text that says so.
 */
export async function answerTo<Reply, Answer>(
  { ask, read, alerts: [failed, nothing], isQuiet, tellsWhy }: Question<Reply, Answer>,
  { client, queryKey, signal }: QueryFunctionContext,
  isLookedAt?: () => boolean,
): Promise<Answer> {
  const once = isQuiet || client.getQueryData(queryKey) !== undefined;
  const reply = async (): Promise<Reply> => {
    try {
      return (await ask({ once, signal, isLookedAt })).data;
    } catch (failure) {
      const { why, refusal }: Partial<RequestFailure> = failure instanceof RequestFailure ? failure : {};
      if (why === "offline" && !signal.aborted) return reply();
      const [objection] = tellsWhy ? objectionsIn(refusal) : [];
      throw objection ? new Refusal(objection.text) : new Error(failed, { cause: failure });
    }
  };
  const answer = readSafely(await reply(), read);
  if (!answer) throw new Error(nothing);
  return answer;
}

/** For an answer without which nothing goes on. One that is still good isn't asked for again. */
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
