import { DateTime } from "luxon";
import {
  counted,
  filled,
  flag,
  from,
  id,
  list,
  maybe,
  number,
  type Read,
  record,
  text,
} from "@/services/replies";
import { isSameText } from "@/services/text";
import { type Id, isSameId } from "@/services/values";
import { attachment } from "../../data/records";
import type { LibrusClient } from "../../pupil";

const sentMessage = record(
  { Id: id },
  {
    /** JSON texts, as is `Body`: read them with `decoded()`. */
    Subject: text,
    Body: text,
    /** In seconds since 1970. */
    SendDate: number,
    Sender: record({ Id: id }),
    /** Some messages have `Receiver`, others `Receivers`. */
    Receiver: maybe(list({ Id: id })),
    Receivers: maybe(list({ Id: id })),
    ReadDates: maybe(list(record({ ReceiverId: id }, { ReadDate: number }))),
    Labels: maybe(list({ Id: id })),
    MessageFiles: maybe(list(attachment)),
    inSended: flag,
    inTrash: flag,
  },
);
interface Sent extends Read<typeof sentMessage> {}

export type Message = ReturnType<typeof inList>;

const label = record(
  { Id: id, Name: text },
  {
    /** Six hexadecimal digits. */
    Color: text,
  },
);
export interface MessageLabel extends Read<typeof label> {}

const receiver = record({ Id: id, Label: text });
const receiverGroup = record({ Label: text, Url: filled });

export interface ReceiverGroup extends Read<typeof receiverGroup> {
  /** Missing if they couldn't be loaded. */
  Receivers?: Read<typeof receiver>[];
}

export type Folder = "received" | "sent" | "trash";

export interface MessageFilter {
  unread?: boolean;
  /** "DD.MM.YYYY". Both days are included. */
  dateFrom?: string;
  dateTo?: string;
  /** The people who sent or received it. */
  respondents?: readonly Id[];
  /** Any of these words. See `hasWords`. */
  key?: string;
  labels?: readonly Id[];
}

/** The number of active filters. The words don't count, since they show above the list. */
export const countOf = ({ unread, dateFrom, dateTo, respondents, labels }: MessageFilter) =>
  [unread, dateFrom, dateTo, respondents?.length, labels?.length].filter(Boolean).length;

/** The register sends texts as JSON, but not all of them. Others are taken as they are. */
export function decoded(text: string | undefined): string {
  if (!text) return "";
  try {
    const inner: unknown = JSON.parse(text);
    return typeof inner === "string" ? inner : text;
  } catch {
    return text;
  }
}

const isAmong = (wanted: readonly Id[] | undefined, found: readonly { Id: Id }[]) =>
  !wanted?.length || found.some(({ Id: id }) => wanted.some((one) => isSameId(one, id)));

export const timeOf = ({ SendDate = Number.NaN }: Sent) => DateTime.fromSeconds(SendDate);

const dayOf = (date: string) => DateTime.fromFormat(date, "dd.MM.yyyy");

/** Whether a message matches the filter, apart from its words. */
function passes(message: Message, filter: MessageFilter): boolean {
  const { dateFrom, dateTo } = filter;
  const sentAt = timeOf(message);
  const { Sender, Receivers, Labels } = message;
  return (
    !(filter.unread && message.isRead) &&
    !(dateFrom && sentAt < dayOf(dateFrom)) &&
    !(dateTo && sentAt >= dayOf(dateTo).plus({ days: 1 })) &&
    isAmong(filter.respondents, [Sender ?? [], Receivers].flat()) &&
    isAmong(filter.labels, Labels)
  );
}

export const textsOf = ({ Subject, Body }: Message) => [decoded(Subject), decoded(Body)];

/** Whether a message has any of the words: as it was sent, in Polish, or as `read` gives it in the user's language. */
export function hasWords(message: Message, words: string, read: (text: string) => string): boolean {
  const texts = textsOf(message);
  const all = [message.Subject, message.Body, ...texts, ...texts.map(read)].join(" ").toLowerCase();
  return words
    .toLowerCase()
    .split(/\s+/)
    .some((word) => all.includes(word));
}

/** Received messages in the trash come before sent ones. */
const folders: Record<Folder, string[]> = {
  received: ["&inReceived=true"],
  sent: ["&inSended=true"],
  trash: ["&inTrash=true", "&inSended=true&inTrash=true"],
};

const PAGE = 5;

/** The position in a folder: the index of its part, from 0, and the page in it, from 1. */
export interface FolderPosition {
  part: number;
  page: number;
}

export interface MessagePage {
  messages: Message[];
  /** Missing after the last page. */
  next?: FolderPosition;
  /** The register's reason for a refusal. */
  errorMessage?: string;
}

export const beginning: FolderPosition = { part: 0, page: 1 };

const receiversOf = ({ Receivers, Receiver }: Sent) => (Receivers?.length ? Receivers : Receiver);

/** A message in full. What it lacks is known from its list. */
const readBy = ({ accountId }: LibrusClient, message: Sent) => ({
  ...message,
  /** A copy of `Id`, which `usePages` needs. */
  id: message.Id,
  Receivers: receiversOf(message),
  isRead: message.ReadDates?.some(
    ({ ReceiverId, ReadDate = 0 }) => isSameId(ReceiverId, accountId) && ReadDate > 0,
  ),
});
export type FullMessage = ReturnType<typeof readBy>;

const inList = ({ Receivers = [], isRead = false, ...message }: FullMessage) => ({
  ...message,
  Receivers,
  isRead,
  Labels: message.Labels ?? [],
  MessageFiles: message.MessageFiles ?? [],
});

/** A message that can't be read counts too: a page with fewer messages is the last one. */
const messagePage = record({}, { Messages: list(counted(sentMessage)), errorMessage: text });

/**
 * One page of a folder with the messages that match the filter, apart from its words, newest first, and the next position.
 * The register can't filter, so a search goes through all pages.
 */
export async function tryGetMessages(
  client: LibrusClient,
  { folder, ...filter }: MessageFilter & { folder: Folder },
  { part, page }: FolderPosition = beginning,
): Promise<MessagePage> {
  const path = `/Messages?page=${page}&limit=${PAGE}${folders[folder][part]}&sort=date:desc`;
  const { Messages, errorMessage } = await client.get(path, messagePage);
  const next = Messages.length < PAGE ? { part: part + 1, page: 1 } : { part, page: page + 1 };
  const messages = Messages.flatMap((message) => (message ? inList(readBy(client, message)) : []));
  return {
    errorMessage,
    messages: messages.filter((message) => passes(message, filter)),
    next: next.part < folders[folder].length ? next : undefined,
  };
}

const messageReply = record({}, { Message: sentMessage });
/** For `ask()`: the message that was sent or changed. */
export const messageIn = from(messageReply, ({ Message: message }) => message);

/** Loading a message marks it as read. */
export async function tryGetAndReadMessage(client: LibrusClient, id: Id): Promise<FullMessage | undefined> {
  const { Message: message } = await client.get(`/Messages/${id}`, messageReply);
  return message && readBy(client, message);
}

export async function tryGetMessageLabels(client: LibrusClient): Promise<MessageLabel[]> {
  const { Labels } = await client.get("/Messages/Label", record({}, { Labels: list(label) }));
  return Labels;
}

/** The people to whom a letter can be sent. */
export async function tryGetRespondents(client: LibrusClient): Promise<ReceiverGroup[]> {
  const groups = record({}, { ReceiversGroup: list(receiverGroup) });
  const people = record({}, { ReceiversGroup: list(record({}, { Receivers: list(receiver) })) });
  const { ReceiversGroup } = await client.get("/Messages/ReceiversGroup", groups);
  return Promise.all(
    ReceiversGroup.map(async (group) => {
      // If one group fails, the others can still be chosen.
      const reply = await client.get(group.Url, people).catch(() => undefined);
      return { ...group, Receivers: reply?.ReceiversGroup.flatMap(({ Receivers }) => Receivers) };
    }),
  );
}

/** A letter to these people, or a reply to a message. */
interface Outgoing {
  subject: string;
  body: string;
  receivers?: readonly number[];
  originalMessageId?: Id;
}

export const letterTo = (receivers: readonly Id[], subject: string, body: string): Outgoing => ({
  subject,
  body,
  receivers: receivers.map((id) => Number.parseInt(String(id), 10)),
});

export const answerTo = ({ Id: originalMessageId, Subject, Body }: Sent, text: string): Outgoing => ({
  subject: `Re: ${decoded(Subject)}`,
  body: `${text}\n\n----\n\n${decoded(Body)}`,
  originalMessageId,
});

export const trySendMessage = (client: LibrusClient, message: Outgoing) => client.post("/Messages", message);

/** The clocks of the phone and of the register may differ by so many seconds. */
const MARGIN = 12 * 60 * 60;

/**
 * Looks for a letter among the latest sent messages; null if it isn't there. Parents may write the same text again, for example
 * when a child is ill: one of those from `before`, or sent long before `since`, is another letter.
 */
export async function tryFindSent(
  client: LibrusClient,
  { subject, body, receivers = [] }: Outgoing,
  since: number,
  before: readonly Id[] = [],
) {
  const { Messages } = await client.get(
    `/Messages?page=1&limit=${PAGE}${folders.sent[0]}&sort=date:desc`,
    record({}, { Messages: maybe(list(sentMessage)) }),
  );
  const isThis = (message: Sent) =>
    !before.some((id) => isSameId(id, message.Id)) &&
    Number(message.SendDate) > since - MARGIN &&
    isSameText(subject, decoded(message.Subject)) &&
    isSameText(body, decoded(message.Body)) &&
    receivers.every((one) => isAmong([one], receiversOf(message) ?? []));
  return Messages && (Messages.find(isThis) ?? null);
}

export const tryDeleteMessage = (client: LibrusClient, id: Id) =>
  client.put(`/Messages/${id}`, { action: "delete" });

export const tryRestoreMessage = (client: LibrusClient, id: Id) =>
  client.put(`/Messages/${id}`, { action: "restore" });

/** Removes only the labels that were unchecked, so the others stay even if one of the requests fails. */
export async function trySetMessageLabels(
  client: LibrusClient,
  id: Id,
  labels: readonly Id[],
  unchecked: readonly Id[],
) {
  const path = `/Messages/ManagedLabels/${id}`;
  if (unchecked.length > 0) await client.delete(path, { labels: unchecked }).catch(() => {});
  return client.post(path, { labels });
}
