import {
  type InfiniteData,
  keepPreviousData,
  type QueryFunctionContext,
  type QueryKey,
  useInfiniteQuery,
  useQuery,
  useQueryClient,
} from "@tanstack/react-query";
import { useEffect, useRef, useState } from "react";
import { Common } from "@/common";
import { alertTextOf, answerTo, type Question } from "@/services/answers";
import { useLang } from "@/services/context";
import type { Reply as Came, RequestOptions } from "@/services/http";
import { usePageShown } from "../pages/shown";
import { useIsInFront, useScreen } from "../screen/use-screen";

/** A failure from before this component opened isn't shown: the question is being asked anew. */
const newErrorOf = ({ error, isFetchedAfterMount }: { error: Error | null; isFetchedAfterMount: boolean }) =>
  isFetchedAfterMount ? error : null;

interface Asked {
  /** What is asked for, with all that the answer depends on, except the user and the language. */
  queryKey: QueryKey;
  /** Asked only while somebody is signed in. */
  isPersonal?: boolean;
  /** For how many milliseconds an answer is good. If the screen comes back to the front later, it is asked for anew. */
  staleTime?: number;
  /** The same for answers that came since this component opened: a quick return from another screen asks nothing. */
  goodOnReturn?: number;
  /**
   * Asks anew so many milliseconds after each answer or failure. Without any answer so far it doesn't, since the user is
   * being asked whether to try again. While another page lies over the caller's, nothing is asked for.
   */
  every?: number;
  /** When `queryKey` changes, the earlier answer stays until the new one is there. */
  keepsPrevious?: boolean;
}

interface AskedOnce<Answer> extends Asked {
  /** The answer, if it came with another one already. It counts as if it had been asked for. */
  known?: Answer;
  /** Meanwhile nothing is asked for. Afterwards an answer that has grown old is asked for at once. */
  isPaused?: boolean;
}

/**
 * One answer of the city. It is asked for while its screen is in front, kept, and shared by all components that use the
 * same `queryKey`. When a later request fails, `data` stays and `alert` says what went wrong.
 *
 *     export const useProposal = (id: Id) =>
 *       useAnswer({
 *         queryKey: ["trees", "one", id],
 *         staleTime: 5 * 60_000,
 *         ask: (options) => api.trees.getTree({ id }, options),
 *         read: from({ plant: proposal }, ({ plant }) => plant), // declared with `services/replies.ts`
 *         alerts: ["PLANT_TREE_GET_NETWORK_FAILED_ERROR", "PLANT_TREE_GET_NETWORK_UKNOWN_ERROR"],
 *       });
 *
 * After a change at the city, `answers.invalidateQueries` has it asked for anew.
 */
export function useAnswer<Reply, Answer>(asked: AskedOnce<Answer> & Question<Reply, Answer>) {
  const { queryKey, every, isPersonal, isPaused, known } = asked;
  const isShown = usePageShown();
  const query = useQuery({
    queryKey,
    staleTime: useGoodFor(asked),
    refetchInterval: ({ state }) => (asked.isQuiet || state.data !== undefined) && every,
    initialData: known,
    placeholderData: asked.keepsPrevious ? keepPreviousData : undefined,
    queryFn: (context) => answerTo(asked, context, isLookedAt(context)),
    enabled: useMayAsk(isPersonal, isPaused || Boolean(every && !isShown)),
  });
  return { ...query, alert: useAlertText(newErrorOf(query)) };
}

/** Whether a screen in front uses the answer: only then may a failure ask whether to try again. */
const isLookedAt =
  ({ client, queryKey }: QueryFunctionContext) =>
  () =>
    client.getQueryCache().find({ queryKey })?.isActive() ?? false;

type Item = { id: number | string };

/** With `counted`, entries that can't be read are null: they count for the length of a page, but don't show. */
type Page<Entry> = (Entry | null)[];

interface PagesAsked<Reply, Entry> extends Asked, Omit<Question<Reply, Page<Entry>>, "ask"> {
  /** The first page, if it has been loaded elsewhere already. */
  first?: { entries: Entry[]; since: number };
  /** Leaves out entries that have come but shouldn't show any more. */
  keep?: (entry: Entry) => boolean;
  /** Pages count from 0; one that brings nothing new is the last. */
  ask: (page: number, options: RequestOptions) => Promise<Came<Reply>>;
  /** A page with no more entries than this ends the list too; it may depend on the page. */
  shortPage?: number | ((page: number) => number);
}

/** One type for all statuses, so that `data` can be filtered. */
export type Pages<Entry> = Omit<ReturnType<typeof usePages<unknown, Entry & Item>>, "status">;

/** A list that comes page after page, for a `PagedList`. Otherwise it works like `useAnswer`. */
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
    getNextPageParam: (last: Page<Entry>, pages, page) => {
      const short = typeof shortPage === "number" ? shortPage : shortPage(page);
      return last.length > short && bringsNews(last, pages.slice(0, -1)) ? page + 1 : undefined;
    },
    select: (data: InfiniteData<Page<Entry>>) => entriesOf(data.pages).filter(keep),
    enabled: useMayAsk(isPersonal),
  });
  const renew = useRenewal(queryKey, query);
  return { ...query, renew, alert: useAlertText(newErrorOf(query)) };
}

/** Loads a list anew from its first page, and forgets the others: it is pulled down at its top. */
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
const bringsNews = <Entry extends Item>(page: Page<Entry>, before: Page<Entry>[]) =>
  entriesOf([...before, page]).length > entriesOf(before).length;

/** An entry can come twice: newer ones have moved it to the next page between two requests. */
const entriesOf = <Entry extends Item>(pages: Page<Entry>[]): Entry[] => [
  ...new Map(pages.flat().flatMap((entry) => (entry ? [[String(entry.id), entry]] : []))).values(),
];

/** Whether a question may be asked now: only while its screen is in front. */
export function useMayAsk(isPersonal = false, isPaused = false) {
  const isInFront = useIsInFront();
  return () => isInFront && !isPaused && (!isPersonal || Boolean(Common.key));
}

const MOMENT = 60_000;

/** A moment in another app or without a network isn't a way back: for a minute, answers that came just before stay good. */
function useGoodFor({ staleTime = 0, goodOnReturn = 0, every }: Asked) {
  const { navigation } = useScreen();
  const isInFront = useIsInFront();
  const [openedAt] = useState(Date.now);
  const wasInterrupted = useRef(false);
  useEffect(() => {
    if (!isInFront) wasInterrupted.current = Boolean(navigation?.isFocused());
  });
  return ({ state }: { state: { status: string; dataUpdatedAt: number } }) =>
    state.status === "success" && state.dataUpdatedAt >= openedAt
      ? Math.max(staleTime, goodOnReturn, wasInterrupted.current && !every ? MOMENT : 0)
      : staleTime;
}

export function useAlertText(error: Error | null) {
  const { t } = useLang("alerts");
  return error ? alertTextOf(t, error) : undefined;
}
