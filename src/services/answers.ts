import { onlineManager, QueryClient, type QueryFunctionContext } from "@tanstack/react-query";
import type { AlertKey } from "@/i18n";
import { onNetworkChange } from "@/platform/network";
import { type RequestOptions, type Result, replyData } from "./http";
import { onSession } from "./session";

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
onSession("ends", () => answers.resetQueries());

export interface Question<Reply, Answer> {
  ask: (options: RequestOptions) => Promise<Result<Reply>>;
  /** What is wanted of the reply; nothing if it isn't there. */
  read: (reply: Reply) => Answer | undefined;
  /** The texts of the section `alerts` for a request that failed, and for a reply without what is wanted. */
  alerts: [failed: AlertKey, nothing: AlertKey];
}

/**
 * Asks the city, without a network as soon as there is one again. Whoever has an answer already isn't bothered with
 * questions when the next one doesn't come. The error's message is the key of the text that says so.
 */
export async function answerTo<Reply, Answer>(
  { ask, read, alerts: [failed, nothing] }: Question<Reply, Answer>,
  { client, queryKey, signal }: QueryFunctionContext,
): Promise<Answer> {
  const once = client.getQueryData(queryKey) !== undefined;
  let result: Result<Reply>;
  try {
    do result = await ask({ once, signal });
    while (result === false && !signal.aborted);
  } catch {
    throw new Error(failed);
  }
  const reply = replyData(result);
  const answer = reply && read(reply);
  if (!answer) throw new Error(nothing);
  return answer;
}
