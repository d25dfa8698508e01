import {
  type InfiniteData,
  keepPreviousData,
  type QueryFunctionContext,
  type QueryKey,
  useInfiniteQuery,
  useQuery,
  useQueryClient,
} from "@tanstack/react-query";
import { useRef, useState } from "react";
import { Common } from "@/common";
import { alertTextOf, answerTo, type Question } from "@/services/answers";
import { useLang } from "@/services/context";
import type { Reply as Came, RequestOptions } from "@/services/http";
import { useScreen } from "../screen/use-screen";

/** Whoever comes back isn't told of an earlier failure: it is being asked anew. */
const newErrorOf = ({ error, isFetchedAfterMount }: { error: Error | null; isFetchedAfterMount: boolean }) =>
  isFetchedAfterMount ? error : null;

interface Asked {
  /** What is asked for, and all that the answer depends on but the person and the language. */
  queryKey: QueryKey;
  /** Only somebody who is signed in can ask. */
  isPersonal?: boolean;
  /** For how many milliseconds an answer is good: whoever comes back later has it asked anew. */
  staleTime?: number;
  /** The same for what was asked for since this part of the screen opened, and for whoever comes back to it. */
  goodOnReturn?: number;
  /**
   * Asks anew so many milliseconds after each answer, and after each that didn't come. Whoever has nothing yet and is asked
   * whether to try again isn't asked a second time.
   */
  every?: number;
  /** What was found before stays until the answer to the next question is there. */
  keepsPrevious?: boolean;
}

interface AskedOnce<Answer> extends Asked {
  /** An answer that came with another one: it is as good as if it had been asked for. */
  known?: Answer;
  /** While this holds, nothing is asked for. An answer that has grown old meanwhile is then asked for at once. */
  isPaused?: boolean;
}

/** One answer of the city. */
export function useAnswer<Reply, Answer>(asked: AskedOnce<Answer> & Question<Reply, Answer>) {
  const { queryKey, every, isPersonal, isPaused, known } = asked;
  const query = useQuery({
    queryKey,
    staleTime: useGoodFor(asked),
    refetchInterval: ({ state }) => (asked.isQuiet || state.data !== undefined) && every,
    initialData: known,
    placeholderData: asked.keepsPrevious ? keepPreviousData : undefined,
    queryFn: (context) => answerTo(asked, context, isLookedAt(context)),
    enabled: useMayAsk(isPersonal, isPaused),
  });
  return { ...query, alert: useAlertText(newErrorOf(query)) };
}

/** While a screen is covered, nothing in it may ask. Whoever comes back has it asked anew. */
const isLookedAt =
  ({ client, queryKey }: QueryFunctionContext) =>
  () =>
    client.getQueryCache().find({ queryKey })?.isActive() ?? false;

type Item = { id: number | string };

interface PagesAsked<Reply, Entry> extends Asked, Omit<Question<Reply, Entry[]>, "ask"> {
  /** The first page, if somebody else has asked for it already. */
  first?: { entries: Entry[]; since: number };
  /** Leaves out entries that came, but aren't to be seen any more. */
  keep?: (entry: Entry) => boolean;
  /** Pages count from 0; one that brings nothing new is the last. */
  ask: (page: number, options: RequestOptions) => Promise<Came<Reply>>;
  /** A page with no more entries than this ends the list too; it may depend on the page. */
  shortPage?: number | ((page: number) => number);
}

export type Pages<Entry> = ReturnType<typeof usePages<unknown, Entry & Item>>;

/** A list that comes page after page. */
export function usePages<Reply, Entry extends Item>(asked: PagesAsked<Reply, Entry>) {
  const { queryKey, isPersonal, first, shortPage = 0, keep = () => true } = asked;
  const query = useInfiniteQuery({
    queryKey,
    staleTime: useGoodFor(asked),
    queryFn: (context) =>
      answerTo(
        { ...asked, ask: (options) => asked.ask(context.pageParam, options) },
        context,
        isLookedAt(context),
      ),
    initialPageParam: 0,
    initialData: first && { pages: [first.entries], pageParams: [0] },
    initialDataUpdatedAt: first?.since,
    placeholderData: asked.keepsPrevious ? keepPreviousData : undefined,
    getNextPageParam: (last: Entry[], pages, page) => {
      const short = typeof shortPage === "number" ? shortPage : shortPage(page);
      return last.length > short && bringsNews(last, pages.slice(0, -1)) ? page + 1 : undefined;
    },
    select: (data: InfiniteData<Entry[]>) => entriesOf(data).filter(keep),
    enabled: useMayAsk(isPersonal),
  });
  const renew = useRenewal(queryKey, query);
  return { ...query, renew, alert: useAlertText(newErrorOf(query)) };
}

/** Asks for a list from its first page on: whoever pulls it down is at its top, however far she has read before. */
export function useRenewal<Answer>(
  queryKey: QueryKey,
  { refetch, dataUpdatedAt }: { refetch: () => Answer; dataUpdatedAt: number },
) {
  const client = useQueryClient();
  return () => {
    const first = (data?: InfiniteData<unknown>) =>
      data && { pages: data.pages.slice(0, 1), pageParams: data.pageParams.slice(0, 1) };
    client.setQueryData(queryKey, first, { updatedAt: dataUpdatedAt });
    return refetch();
  };
}

/** Some servers repeat their last page for ever. */
const bringsNews = <Entry extends Item>(page: Entry[], before: Entry[][]) => {
  const known = new Set(before.flat().map(({ id }) => String(id)));
  return page.some(({ id }) => !known.has(String(id)));
};

/** Entries that came in meanwhile have moved others to the next page. */
const entriesOf = <Entry extends Item>({ pages }: InfiniteData<Entry[]>): Entry[] => [
  ...new Map(pages.flat().map((entry) => [String(entry.id), entry])).values(),
];

/** Nothing is asked for that nobody sees. Whoever comes back to a screen finds what is new. */
export function useMayAsk(isPersonal = false, isPaused = false) {
  const { isInFront } = useScreen();
  return () => isInFront && !isPaused && (!isPersonal || Boolean(Common.key));
}

const MOMENT = 60_000;

/** Whoever looks at another app for a moment, or loses the network, has not left: what came just now is still good. */
function useGoodFor({ staleTime = 0, goodOnReturn = 0, every }: Asked) {
  const { isInFront, navigation } = useScreen();
  const [openedAt] = useState(Date.now);
  const wasInterrupted = useRef(false);
  if (!isInFront) wasInterrupted.current = Boolean(navigation?.isFocused());
  const afterInterruption = wasInterrupted.current && !every ? MOMENT : 0;
  return ({ state }: { state: { status: string; dataUpdatedAt: number } }) =>
    state.status === "success" && state.dataUpdatedAt >= openedAt
      ? Math.max(staleTime, goodOnReturn, afterInterruption)
      : staleTime;
}

/** What the error says, in the person's language. */
export function useAlertText(error: Error | null) {
  const { t } = useLang("alerts");
  return error ? alertTextOf(t, error) : undefined;
}
