import { DateTime } from "luxon";
import { Common } from "@/common";
import { plainStorage, secureStorage } from "@/platform/storage";
import { api } from "../api";
import { replyData } from "../http";

/** A public-transport ticket of the resident card. */
export interface JTRTicket {
  /** UTC, "YYYY-MM-DD HH:mm:ss" and perhaps more. */
  valid_from: string;
  valid_to: string;
  [field: string]: unknown;
}

const FORMAT = "yyyy-MM-dd HH:mm:ss";
const local = (utc: string) => DateTime.fromFormat(utc.slice(0, 19), FORMAT, { zone: "utc" }).toLocal();

const entries = [
  [plainStorage, "JTRTicketQR1"],
  [plainStorage, "JTRTicketQR2"],
  [secureStorage, "JTRTicketQRDateFrom"],
  [secureStorage, "JTRTicketQRDateTo"],
  [plainStorage, "JTRTicketQRInfo"],
  [plainStorage, "JTRTicketQRInfos"],
] as const;

/** Fetches the ticket and keeps it, so that it can be shown without a connection. Nobody hears of a failure. */
export async function tryCacheJTRTicketQR() {
  const key = Common.key;
  if (!key) return;
  try {
    const ticket = replyData(await api.cards.getJTRQRSVG())?.jtr_ticket;
    if (Common.key !== key || !ticket || !ticket.code || !ticket.data?.length) return;
    const valid = ticket.data.find((one) => local(one.valid_to) > DateTime.now());
    if (valid) await cacheJTRTicketQR(`data:image/svg+xml;base64,${ticket.code}`, valid, ticket.data);
  } catch {
    // The ticket kept before stays.
  }
}

export async function cacheJTRTicketQR(
  qrDataAddress: string,
  ticket: JTRTicket | undefined,
  tickets: JTRTicket[],
) {
  const key = Common.key;
  await ClearJTRQRCache();
  if (!qrDataAddress || !ticket || !tickets?.length) return;
  const half = Math.floor(qrDataAddress.length / 2);
  const latest = tickets.reduce((last, one) => (local(one.valid_from) > local(last.valid_from) ? one : last));
  const texts = [
    qrDataAddress.slice(0, half),
    qrDataAddress.slice(half),
    local(ticket.valid_from).toFormat(FORMAT),
    local(ticket.valid_to).toFormat(FORMAT),
    JSON.stringify(latest),
    JSON.stringify(tickets),
  ];
  for (const [index, [storage, name]] of entries.entries()) {
    // Whoever signs out while this runs leaves no ticket behind.
    if (Common.key !== key) return ClearJTRQRCache();
    await storage.set(name, texts[index] as string);
  }
}

export async function ClearJTRQRCache() {
  for (const [storage, name] of entries) await storage.remove(name);
}

export async function getCachedJTRTicketQR(): Promise<string | null> {
  const [first, rest] = await Promise.all([
    plainStorage.get("JTRTicketQR1"),
    plainStorage.get("JTRTicketQR2"),
  ]);
  return first && rest ? first + rest : null;
}

export async function getCachedJTRTicketQRDate(): Promise<string | null> {
  const dates = await Promise.all(["JTRTicketQRDateFrom", "JTRTicketQRDateTo"].map(secureStorage.get));
  if (dates.includes(null)) return null;
  return dates
    .map((date) => DateTime.fromFormat(date as string, FORMAT).toFormat("dd.MM.yyyy, HH:mm:ss"))
    .join(" - ");
}

export const getCachedJTRTicketQRDateTo = () => secureStorage.get("JTRTicketQRDateTo");

export const getCachedJTRTicketQRInfo = () => cached<JTRTicket>("JTRTicketQRInfo");

export const getCachedJTRTicketQRInfos = () => cached<JTRTicket[]>("JTRTicketQRInfos");

async function cached<Value>(name: string): Promise<Value | null> {
  try {
    return JSON.parse((await plainStorage.get(name)) ?? "null");
  } catch {
    return null;
  }
}
