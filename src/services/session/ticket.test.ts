import { DateTime } from "luxon";
import { beforeEach, expect, test, vi } from "vitest";
import { Common } from "@/common";
import { getCachedJTRTickets, loadTickets } from "./ticket";

const inThreeDays = DateTime.now().plus({ days: 3 }).toSQL();
const replyWith = (code: string) => ({
  jtr_ticket: {
    code,
    data: [{ name: code, valid_from: "2026-01-01 00:00:00", valid_to: inThreeDays }],
  },
});
const sent = vi.fn(() => replyWith("before"));

beforeEach(() => {
  vi.stubGlobal("fetch", async () => Response.json(sent()));
  Object.assign(Common, { key: "K", token: "T", checkConnectivity: (online: () => unknown) => online() });
});

test("a read during a write gives either the old tickets or the new ones, whole", async () => {
  await loadTickets();
  sent.mockReturnValue(replyWith("after"));
  const loaded = loadTickets();
  const seen = new Set<string>();
  for (let look = 0; look < 30; look++) {
    const { qr, tickets } = (await getCachedJTRTickets()) ?? {};
    seen.add(`${qr?.split(",")[1]} ${tickets?.[0]?.name}`);
  }
  await loaded;
  expect([...seen]).toEqual(["before before", "after after"]);
});

test("a phone without free storage still shows new tickets", async () => {
  vi.stubGlobal("localStorage", {
    getItem: () => null,
    removeItem: () => {},
    setItem: () => {
      throw new Error("There is no room");
    },
  });
  expect((await loadTickets()).data).toEqual(replyWith("after"));
});
