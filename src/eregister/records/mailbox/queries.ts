import { type InfiniteData, useInfiniteQuery, useQuery } from "@tanstack/react-query";
import { useMemo } from "react";
import { answers, Refusal } from "@/services/answers";
import { type Id, isSameId } from "@/services/values";
import { useAlertText, useMayAsk, useRenewal } from "@/ui/answer/use-answer";
import { useTranslations } from "@/ui/answer/use-translations";
import {
  type LibrusClient,
  registerKey,
  renewList,
  unreadMessages,
  usePupil,
  useRegister,
} from "../../pupil";
import {
  beginning,
  type Folder,
  type FolderPosition,
  type FullMessage,
  hasWords,
  type Message,
  type MessageFilter,
  type MessagePage,
  textsOf,
  tryGetAndReadMessage,
  tryGetMessageLabels,
  tryGetMessages,
  tryGetRespondents,
} from "./messages";

/** The list isn't loaded again within so many milliseconds. */
const GOOD_FOR = 60_000;

const MAILBOX = "mailbox";

type MessagePages = InfiniteData<MessagePage, FolderPosition>;

/** The messages of a folder that match the filter, page after page. */
export function useMessages(folder: Folder, { key = "", ...filter }: MessageFilter) {
  const { client } = usePupil();
  const words = key.trim();
  const listKey = registerKey(client, MAILBOX, "list", folder, filter);
  // A search goes through the whole folder. Afterwards the list is as short as before: each renewal loads all of it.
  const queryKey = words ? [...listKey, "search"] : listKey;
  const query = useInfiniteQuery({
    queryKey,
    staleTime: GOOD_FOR,
    initialData: () => answers.getQueryData<MessagePages>(listKey),
    initialDataUpdatedAt: () => {
      const list = answers.getQueryState(listKey);
      return list?.isInvalidated ? 0 : list?.dataUpdatedAt;
    },
    initialPageParam: beginning,
    queryFn: async ({ pageParam }) => {
      const page = await tryGetMessages(client, { folder, ...filter }, pageParam).catch(() => {
        throw new Error("EDUCATION_MESSAGES_NETWORK_UKNOWN_ERROR");
      });
      if (page.errorMessage) throw new Refusal(page.errorMessage);
      return page;
    },
    getNextPageParam: ({ next }) => next,
    select: messagesOf,
    enabled: useMayAsk(true),
  });
  const refetch = async () => {
    await client.logInIfNeeded();
    return query.refetch();
  };
  const renew = useRenewal(queryKey, { ...query, refetch });
  // They are found in Polish at once, and in the user's language when its translations come.
  const read = useTranslations(words ? (query.data ?? []).flatMap(textsOf) : []);
  const data = useMemo(
    () => query.data?.filter((message) => hasWords(message, words, read)),
    [query.data, words, read],
  );
  return { ...query, data, refetch, renew, alert: useAlertText(query.error) };
}

/** New messages move others to the next page, so some may come twice. */
const messagesOf = ({ pages }: InfiniteData<{ messages: Message[] }>) => [
  ...new Map(
    pages.flatMap(({ messages }) => messages).map((message) => [String(message.id), message]),
  ).values(),
];

const messageKey = (client: LibrusClient, { id }: Message) =>
  registerKey(client, MAILBOX, "message", String(id));

/** The full message. Loading it marks it as read. */
export function useOpenMessage(message: Message): Message {
  const { client } = usePupil();
  const { data } = useQuery({
    queryKey: messageKey(client, message),
    staleTime: GOOD_FOR,
    queryFn: async () => {
      const found = await tryGetAndReadMessage(client, message.Id);
      renewList(client, unreadMessages);
      return found ?? null;
    },
    enabled: useMayAsk(true),
  });
  // What the full message lacks stays as the list had it.
  const given = Object.entries(data ?? {}).filter(([, value]) => value !== undefined);
  return { ...message, ...Object.fromEntries(given) };
}

/** Whether a message was opened after its list was loaded. */
export const isKnownAsRead = (client: LibrusClient, message: Message) =>
  Boolean(answers.getQueryData<FullMessage | null>(messageKey(client, message))?.isRead);

/** Shows labels that the register has accepted, before the message is loaded again. */
export const showLabels = (client: LibrusClient, message: Message, ids: readonly Id[]) =>
  answers.setQueryData<FullMessage | null>(messageKey(client, message), (known) => ({
    ...(known ?? message),
    Labels: ids.map((Id) => ({ Id })),
  }));

/** Call it after a message was sent or labelled. */
export const renewMailbox = (client: LibrusClient) =>
  answers.invalidateQueries({ queryKey: registerKey(client, MAILBOX) });

/** Call it after a message was moved: it leaves its folder at once. */
export async function forgetMessage(client: LibrusClient, { id }: Message) {
  const queryKey = registerKey(client, MAILBOX);
  const lists = [...queryKey, "list"];
  const others = (page: MessagePage) => ({
    ...page,
    messages: page.messages.filter((message) => !isSameId(message.id, id)),
  });
  await answers.cancelQueries({ queryKey });
  answers.setQueriesData<MessagePages>(
    { queryKey: lists },
    (list) => list && { ...list, pages: list.pages.map(others) },
  );
  // A search loads its whole folder, page by page. Only this message has left it, so that isn't done again.
  const isWhole = answers
    .getQueriesData<MessagePages>({ queryKey: lists, type: "active" })
    .some(([, list]) => list && !list.pages.at(-1)?.next);
  await answers.invalidateQueries({ queryKey, refetchType: isWhole ? "none" : "active" });
}

/** All labels of the account. */
export const useLabels = () =>
  useRegister({
    queryKey: ["message labels"],
    ask: tryGetMessageLabels,
    alert: "EDUCATION_MESSAGES_NETWORK_UKNOWN_ERROR",
  });

/** The people to whom a letter can be sent, in groups. */
export const useReceivers = () =>
  useRegister({
    queryKey: ["receivers"],
    ask: tryGetRespondents,
    alert: "EDUCATION_MESSAGES_NETWORK_UKNOWN_ERROR",
  });

/** Joins the names of those people whom the register knows. */
export function useNames() {
  const { data: groups } = useReceivers();
  const everybody = groups?.flatMap(({ Receivers = [] }) => Receivers) ?? [];
  return (people: readonly { Id: Id }[] = []) =>
    people
      .map(({ Id: id }) => everybody.find((one) => isSameId(one.Id, id))?.Label)
      .filter(Boolean)
      .join(", ");
}
