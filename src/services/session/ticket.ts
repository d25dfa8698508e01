import { DateTime } from "luxon";
import pLimit from "p-limit";
import { Common } from "@/common";
import { plainStorage, readPlain, secureStorage } from "@/platform/storage";
import { api } from "../api";
import type { RequestOptions } from "../http";
import { from, list, type Read, record, text } from "../replies";

/** A public-transport ticket of the resident card. */
export const ticket = record(
  {},
  {
    /** UTC, "YYYY-MM-DD HH:mm:ss" and perhaps more. */
    valid_from: text,
    valid_to: text,
    name: text,
    issuer_name: text,
    /** In złoty. */
    price: text,
    zones: list({ name: text }),
  },
);
export interface JTRTicket extends Read<typeof ticket> {}

/** All tickets of a card, and the one code that an inspector reads. */
export interface JTRTickets {
  /** The data address of an SVG. */
  qr: string;
  tickets: readonly JTRTicket[];
}

const FORMAT = "yyyy-MM-dd HH:mm:ss";

/** The start or end of a ticket as a local time; invalid if there is none. */
export const ticketTime = (utc = "") =>
  DateTime.fromFormat(utc.slice(0, 19), FORMAT, { zone: "utc" }).toLocal();

const hasNotEnded = ({ valid_to }: JTRTicket) => ticketTime(valid_to) > DateTime.now();

export const latestTicket = (tickets: readonly JTRTicket[]) =>
  tickets.reduce((last, one) => (ticketTime(one.valid_from) > ticketTime(last.valid_from) ? one : last));

const onCard = record(
  {},
  {
    /** An SVG in Base64. */
    code: text,
    data: list(ticket),
  },
);

/** The tickets in a reply: an empty list if none is valid, and nothing if the reply is incomplete. */
export const ticketsIn = from(
  // Without a ticket, it is false, which may come as "0".
  { jtr_ticket: (sent, faults) => onCard(Number(sent) === 0 ? {} : sent, faults) },
  ({ jtr_ticket: { code, data: tickets } }): JTRTickets | undefined => {
    if (!tickets.some(hasNotEnded)) return { qr: "", tickets: [] };
    return code ? { qr: `data:image/svg+xml;base64,${code}`, tickets } : undefined;
  },
);

/** Loads the tickets, and stores them so that they can be shown offline. */
export async function loadTickets(options?: RequestOptions) {
  const key = Common.key;
  const reply = await api.cards.getJTRQRSVG(options);
  const { qr = "", tickets = [] } = ticketsIn(reply.data, []) ?? {};
  // Stored tickets stay if no new one has come. If storing fails, the new ones still show.
  if (qr && Common.key === key)
    await cacheJTRTicketQR(qr, tickets.find(hasNotEnded), tickets).catch(() => {});
  return reply;
}

/** Runs in the background; a failure shows no message. */
export async function tryCacheJTRTicketQR() {
  if (Common.key) await loadTickets({ once: true }).catch(() => {});
}

const entries = [
  [plainStorage, "JTRTicketQR1"],
  [plainStorage, "JTRTicketQR2"],
  [secureStorage, "JTRTicketQRDateFrom"],
  [secureStorage, "JTRTicketQRDateTo"],
  [plainStorage, "JTRTicketQRInfo"],
  [plainStorage, "JTRTicketQRInfos"],
] as const;

/** Reads and writes wait for each other: a read during a write would mix two tickets. */
const inTurn = pLimit(1);

const clear = async () => {
  for (const [storage, name] of entries) await storage.remove(name);
};

export const ClearJTRQRCache = () => inTurn(clear);

export function cacheJTRTicketQR(
  qrDataAddress: string,
  ticket: JTRTicket | undefined,
  tickets: readonly JTRTicket[],
) {
  const key = Common.key;
  return inTurn(async () => {
    await clear();
    if (!qrDataAddress || !ticket || !tickets?.length) return;
    const half = Math.floor(qrDataAddress.length / 2);
    const texts = [
      qrDataAddress.slice(0, half),
      qrDataAddress.slice(half),
      ticketTime(ticket.valid_from).toFormat(FORMAT),
      ticketTime(ticket.valid_to).toFormat(FORMAT),
      JSON.stringify(latestTicket(tickets)),
      JSON.stringify(tickets),
    ];
    for (const [index, [storage, name]] of entries.entries()) {
      // The user may sign out while this runs; then no ticket may stay on the phone.
      if (Common.key !== key) return clear();
      await storage.set(name, texts[index] as string);
    }
  });
}

/** The stored tickets, if they are complete. */
export async function getCachedJTRTickets(): Promise<JTRTickets | undefined> {
  const [qr, stored] = await inTurn(() => Promise.all([readQR(), readPlain("JTRTicketQRInfos")]));
  const tickets = list(ticket)(stored, []);
  return qr && tickets.length > 0 ? { qr, tickets } : undefined;
}

async function readQR(): Promise<string | null> {
  const [first, rest] = await Promise.all((["JTRTicketQR1", "JTRTicketQR2"] as const).map(plainStorage.get));
  return first && rest ? first + rest : null;
}

// Offered through `Common.tools`, but not used by the app itself.

export const getCachedJTRTicketQR = () => inTurn(readQR);

export async function getCachedJTRTicketQRDate(): Promise<string | null> {
  const names = ["JTRTicketQRDateFrom", "JTRTicketQRDateTo"] as const;
  const dates = await inTurn(() => Promise.all(names.map(secureStorage.get)));
  if (dates.includes(null)) return null;
  return dates
    .map((date) => DateTime.fromFormat(date as string, FORMAT).toFormat("dd.MM.yyyy, HH:mm:ss"))
    .join(" - ");
}

export const getCachedJTRTicketQRDateTo = () => inTurn(() => secureStorage.get("JTRTicketQRDateTo"));

export const getCachedJTRTicketQRInfo = () => inTurn(() => readPlain<JTRTicket>("JTRTicketQRInfo"));

export const getCachedJTRTicketQRInfos = () => inTurn(() => readPlain<JTRTicket[]>("JTRTicketQRInfos"));
