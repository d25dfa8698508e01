import { DateTime, Settings } from "luxon";
import { afterAll, beforeAll, expect, test } from "vitest";
import { type JTRTicket, ticket } from "@/services/session";
import { currentTicket, nameOf, offered, periodOf } from "./ticket";

beforeAll(() => {
  Settings.defaultZone = "Europe/Warsaw";
});
afterAll(() => {
  Settings.defaultZone = "system";
});

const sent = (fields: object) => ticket(fields, []) as JTRTicket;
const april = sent({ valid_from: "2024-03-31 22:00:00", valid_to: "2024-04-30 21:59:59", price: 49 });
const may = sent({ valid_from: "2024-04-30 22:00:00", valid_to: "2024-05-31 21:59:59", price: "49.00" });
const june = sent({ valid_from: "2024-05-31 22:00:00 UTC", valid_to: "2024-06-30 21:59:59 UTC", price: 0 });
const tickets = [april, may, june];

test.each([
  ["in the last hour of its last day", "2024-05-31T23:30", may],
  ["in the first minute of the next one", "2024-06-01T00:01", june],
  ["after the last one has ended", "2024-07-02T10:00", june],
])("an inspector sees the ticket that is valid %s", (_, now, ticket) => {
  const neverSold = tickets.map((one) => ({ ...one, price: "-1" }));
  expect(currentTicket([...neverSold, ...tickets], DateTime.fromISO(now))).toBe(ticket);
});

test("a ticket's period is in local time, and may be missing", () => {
  expect(periodOf(may, "dd.MM.yyyy")).toBe("01.05.2024 - 31.05.2024");
  expect(nameOf(tickets, june)).toBe("2024-06-01 - 2024-06-30 (#3)");
  expect(periodOf(sent({ valid_from: may.valid_from }), "dd.MM.yyyy")).toBeUndefined();
});

test("old tickets and those without a price can't be chosen", () => {
  const free = { ...june, price: undefined };
  const now = DateTime.fromISO("2024-06-10");
  expect(offered([...tickets, free, { ...june, price: "-1" }], now)).toEqual([may, june]);
});
