import type { DateTime } from "luxon";
import { type JTRTicket, latestTicket, ticketTime } from "@/services/session";

export const isValid = ({ valid_from, valid_to }: JTRTicket, now: DateTime) =>
  ticketTime(valid_from) <= now && now < ticketTime(valid_to);

/** A negative price marks a ticket that was never sold. */
const wasSold = ({ price = "" }: JTRTicket) => !(Number.parseFloat(price) < 0);

/** The ticket for the inspector: the valid one, else the latest. */
export function currentTicket(tickets: readonly JTRTicket[], now: DateTime) {
  const sold = tickets.filter(wasSold);
  return sold.find((ticket) => isValid(ticket, now)) ?? latestTicket(sold.length > 0 ? sold : tickets);
}

/** From when to when a ticket is valid; `undefined` if it doesn't say. */
export function periodOf({ valid_from, valid_to }: JTRTicket, format: string): string | undefined {
  const times = [ticketTime(valid_from), ticketTime(valid_to)];
  if (times.every(({ isValid }) => isValid)) return times.map((time) => time.toFormat(format)).join(" - ");
}

/** The name of a ticket in the list: its days, and its place on the card. */
export const nameOf = (tickets: readonly JTRTicket[], ticket: JTRTicket) =>
  `${periodOf(ticket, "yyyy-MM-dd") ?? "---"} (#${tickets.indexOf(ticket) + 1})`;

/** The tickets offered in the list: without those that were never sold or ended long ago. */
export const offered = (tickets: readonly JTRTicket[], now: DateTime) =>
  tickets.filter(
    ({ valid_to, price = "" }) =>
      ticketTime(valid_to) > now.minus({ months: 1 }) && Number.parseFloat(price) >= 0,
  );
