import { DateTime } from "luxon";
import { type Id, isSameId } from "@/services/values";
import { previewOf } from "../../parts/markup";
import type { LibrusClient } from "../../pupil";

export interface Attachment {
  Id: Id;
  Name: string;
  /** Where the register tells how to get it. */
  Url: string;
}

interface Sent {
  Id: Id;
  /** Both are texts in JSON: `decoded()` reads them. */
  Subject: string;
  Body: string;
  /** Seconds since 1970. */
  SendDate: number;
  Sender?: { Id: Id };
  Receiver?: { Id: Id }[];
  Receivers?: { Id: Id }[];
  ReadDates?: { ReceiverId: Id; ReadDate: number }[];
  Labels?: { Id: Id }[];
  MessageFiles?: Attachment[];
  inSended?: boolean;
  inTrash?: boolean;
}

export interface Message extends Sent {
  /** The same as `Id`, as the app's lists know their entries. */
  id: Id;
  isRead: boolean;
}

export interface MessageLabel {
  Id: Id;
  Name: string;
  /** Six hexadecimal digits. */
  Color: string;
}

export interface ReceiverGroup {
  Label: string;
  Url: string;
  /** Absent when no answer came. */
  Receivers?: { Id: Id; Label: string }[];
}

export type Folder = "received" | "sent" | "trash";

export interface MessageFilter {
  unread?: boolean;
  /** "DD.MM.YYYY", both days included. */
  dateFrom?: string;
  dateTo?: string;
  /** Who has sent or got it. */
  respondents?: readonly Id[];
  /** Any of these words. */
  key?: string;
  labels?: readonly Id[];
}

/** How many filters are on, but the words: those stand over the list. */
export const countOf = ({ unread, dateFrom, dateTo, respondents, labels }: MessageFilter) =>
  [unread, dateFrom, dateTo, respondents?.length, labels?.length].filter(Boolean).length;

/** The register writes texts as JSON. Not all of them, so that what can't be read is taken as it is. */
export function decoded(text: string | null | undefined): string {
  if (!text) return "";
  try {
    const inner: unknown = JSON.parse(text);
    return typeof inner === "string" ? inner : text;
  } catch {
    return text;
  }
}

const isAmong = (wanted: readonly Id[] | undefined, found: readonly { Id: Id }[] | null | undefined) =>
  !wanted?.length || (found ?? []).some(({ Id: id }) => wanted.some((one) => isSameId(one, id)));

export const timeOf = ({ SendDate }: Sent) => DateTime.fromSeconds(Number(SendDate));

const dayOf = (date: string) => DateTime.fromFormat(date, "dd.MM.yyyy");

/** Whether a message passes the filter. Words are sought in the texts as sent, and as they read. */
function passes(message: Message, filter: MessageFilter): boolean {
  const { dateFrom, dateTo, key = "" } = filter;
  const sentAt = timeOf(message);
  const words = key.toLowerCase().split(/\s+/).filter(Boolean);
  const { Subject, Body, Sender, Receivers, Labels } = message;
  const text = [Subject, Body, decoded(Subject), decoded(Body)].join(" ").toLowerCase();
  return (
    !(filter.unread && message.isRead) &&
    !(dateFrom && sentAt < dayOf(dateFrom)) &&
    !(dateTo && sentAt >= dayOf(dateTo).plus({ days: 1 })) &&
    isAmong(filter.respondents, [Sender ?? [], Receivers ?? []].flat()) &&
    isAmong(filter.labels, Labels) &&
    (words.length === 0 || words.some((word) => text.includes(word)))
  );
}

/** Received messages in the trash stand before sent ones. */
const folders: Record<Folder, string[]> = {
  received: ["&inReceived=true"],
  sent: ["&inSended=true"],
  trash: ["&inTrash=true", "&inSended=true&inTrash=true"],
};

const PAGE = 5;

/** Where somebody stands who looks through a folder: the part of it, from 0, and the page, from 1. */
export interface Place {
  part: number;
  page: number;
}

interface MessagePage {
  messages: Message[];
  /** Nothing: this was the last one. */
  next?: Place;
  /** Why the register refuses it. */
  errorMessage?: string;
}

export const beginning: Place = { part: 0, page: 1 };

const readBy = ({ accountId }: LibrusClient, message: Sent): Message => ({
  ...message,
  id: message.Id,
  Receivers: message.Receivers ?? message.Receiver,
  isRead: (message.ReadDates ?? []).some(
    ({ ReceiverId, ReadDate }) => isSameId(ReceiverId, accountId) && ReadDate > 0,
  ),
});

/**
 * What passes the filter on one page of a folder, the newest first, and where to look next. The register knows no filter:
 * whoever searches goes through all pages.
 */
export async function tryGetMessages(
  client: LibrusClient,
  { folder, ...filter }: MessageFilter & { folder: Folder },
  { part, page }: Place = beginning,
): Promise<MessagePage> {
  const path = `/Messages?page=${page}&limit=${PAGE}${folders[folder][part]}&sort=date:desc`;
  const { Messages, errorMessage } = await client.get<{ Messages: Sent[] }>(path);
  const messages = Messages ?? [];
  const next = messages.length < PAGE ? { part: part + 1, page: 1 } : { part, page: page + 1 };
  return {
    errorMessage,
    messages: messages.map((message) => readBy(client, message)).filter((message) => passes(message, filter)),
    next: next.part < folders[folder].length ? next : undefined,
  };
}

/** With this the message has been read. */
export async function tryGetAndReadMessage(client: LibrusClient, id: Id): Promise<Message | undefined> {
  const { Message: message } = await client.get<{ Message: Sent }>(`/Messages/${id}`);
  return message && readBy(client, message);
}

export async function tryGetMessageLabels(client: LibrusClient): Promise<MessageLabel[]> {
  const { Labels } = await client.get<{ Labels: MessageLabel[] }>("/Messages/Label");
  return Labels ?? [];
}

/** To whom one can write. */
export async function tryGetRespondents(client: LibrusClient): Promise<ReceiverGroup[]> {
  const { ReceiversGroup } = await client.get<{ ReceiversGroup: ReceiverGroup[] }>(
    "/Messages/ReceiversGroup",
  );
  return Promise.all(
    (ReceiversGroup ?? []).map(async (group) => {
      const request = client.get<{ ReceiversGroup: Pick<ReceiverGroup, "Receivers">[] }>(group.Url);
      // The others can still be written to.
      const reply = await request.catch(() => undefined);
      return { ...group, Receivers: reply && (reply.ReceiversGroup?.[0]?.Receivers ?? []) };
    }),
  );
}

/** What follows is for `ask()`: a message that got no answer may have arrived. */
interface MessageReply {
  Message?: Sent;
}

/** What the register gets: a letter to these people, or the answer to a message. */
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

export const trySendMessage = (client: LibrusClient, message: Outgoing) =>
  client.post<MessageReply>("/Messages", message);

/** The clocks of the phone and of the register may differ by so many seconds. */
const MARGIN = 600;

/**
 * What has been sent since then, if it is among the latest that were sent; null if it isn't. An older one that says the same
 * tells nothing: a child is ill more than once.
 */
export async function tryFindSent(
  client: LibrusClient,
  { subject, body, receivers }: Outgoing,
  since: number,
) {
  const { Messages } = await client.get<{ Messages: Sent[] }>(
    `/Messages?page=1&limit=${PAGE}${folders.sent[0]}&sort=date:desc`,
  );
  const plain = (text: string) => previewOf(text, Number.POSITIVE_INFINITY);
  const same = Messages?.filter(
    (message) =>
      plain(decoded(message.Subject)) === plain(subject) &&
      plain(decoded(message.Body)) === plain(body) &&
      isAmong(receivers, message.Receivers ?? message.Receiver),
  );
  if (!same || same.length === 0) return same && null;
  return same.find(({ SendDate }) => SendDate > since - MARGIN);
}

export const tryDeleteMessage = (client: LibrusClient, id: Id) =>
  client.put<MessageReply>(`/Messages/${id}`, { action: "delete" });

export const tryRestoreMessage = (client: LibrusClient, id: Id) =>
  client.put<MessageReply>(`/Messages/${id}`, { action: "restore" });

/** Only those that were unchecked are taken off: the others stay whatever becomes of either request. */
export async function trySetMessageLabels(
  client: LibrusClient,
  id: Id,
  labels: readonly Id[],
  unchecked: readonly Id[],
) {
  const path = `/Messages/ManagedLabels/${id}`;
  if (unchecked.length > 0) await client.delete(path, { labels: unchecked }).catch(() => {});
  return client.post<{ MessageLabels?: { Id: Id }[] }>(path, { labels });
}
