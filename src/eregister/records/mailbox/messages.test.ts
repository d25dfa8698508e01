import { DateTime } from "luxon";
import { expect, test } from "vitest";
import type { Reader } from "@/services/replies";
import type { LibrusClient } from "../../pupil";
import {
  decoded,
  type Folder,
  type FolderPosition,
  hasWords,
  letterTo,
  type MessageFilter,
  tryFindSent,
  tryGetMessages,
} from "./messages";

const at = (time: string) => DateTime.fromFormat(time, "dd.MM.yyyy HH:mm").toSeconds();
const message = (Id: number, more: object = {}) => ({
  Id,
  Subject: '"Temat"',
  Body: '"Tre\\u015b\\u0107"',
  SendDate: 0,
  ...more,
});

/** A client whose folders have these messages, by the flags that ask for the folder. */
const client = (folders: Record<string, object[]>) =>
  ({
    accountId: 7,
    get: async (path: string, read: Reader<unknown>) => {
      const query = new URLSearchParams(path.split("?")[1]);
      const [page, limit] = ["page", "limit"].map((name) => Number(query.get(name)));
      const flags = [...query.keys()].filter((name) => name.startsWith("in")).join();
      const Messages = folders[flags]?.slice(
        (Number(page) - 1) * Number(limit),
        Number(page) * Number(limit),
      );
      return read({ Messages }, []);
    },
  }) as unknown as LibrusClient;

/** The ids on each page of a folder. */
async function pagesOf(folders: Record<string, object[]>, folder: Folder, filter: MessageFilter = {}) {
  const pages: unknown[][] = [];
  for (let position: FolderPosition | undefined = { part: 0, page: 1 }; position; ) {
    const { messages, next } = await tryGetMessages(client(folders), { folder, ...filter }, position);
    pages.push(messages.map(({ Id }) => Id));
    position = next;
  }
  return pages;
}

test("a folder ends with a short page, and the trash has received messages, then sent ones", async () => {
  const inReceived = Array.from({ length: 8 }, (_, index) => message(index));
  expect(await pagesOf({ inReceived }, "received")).toEqual([
    [0, 1, 2, 3, 4],
    [5, 6, 7],
  ]);
  const trash = { inTrash: [message(1), message(2)], "inSended,inTrash": [message(3)] };
  expect(await pagesOf(trash, "trash")).toEqual([[1, 2], [3]]);
});

test.each<[MessageFilter, number[]]>([
  [{ unread: true }, [2, 3]],
  [{ respondents: ["50"] }, [1, 2]],
  [{ labels: [9] }, [3]],
  [{ dateTo: "05.03.2024" }, [1]],
  [{ dateFrom: "06.03.2024" }, [2, 3]],
])("the filter %j", async (filter, ids) => {
  const inReceived = [
    message(1, {
      SendDate: at("05.03.2024 23:59"),
      Sender: { Id: 50 },
      ReadDates: [{ ReceiverId: 7, ReadDate: 1 }],
    }),
    message(2, {
      SendDate: at("06.03.2024 00:01"),
      Receiver: [{ Id: 50 }],
      ReadDates: [{ ReceiverId: 7, ReadDate: 0 }],
    }),
    message(3, { SendDate: at("06.03.2024 08:00"), Labels: [{ Id: 9 }] }),
  ];
  expect(await pagesOf({ inReceived }, "received", filter)).toEqual([ids]);
});

test.each([
  ["TREŚĆ", true],
  ["wywiadówka  temat", true],
  ["зміст", true],
  ["wywiadówka", false],
])("the words %j are in a message, in Polish or as the user reads it: %j", async (key, isFound) => {
  const { messages } = await tryGetMessages(client({ inReceived: [message(1)] }), { folder: "received" });
  const read = (text: string) => (text === "Treść" ? "Зміст" : text);
  expect(messages.filter((one) => hasWords(one, key, read))).toHaveLength(Number(isFound));
});

test.each([
  ['"Tre\\u015b\\u0107"', "Treść"],
  ['""', ""],
  ["2026", "2026"],
  ["Nie w JSON", "Nie w JSON"],
  [undefined, ""],
])("%j reads %j", (text, read) => {
  expect(decoded(text)).toBe(read);
});

test.each<[string, object[] | undefined, unknown]>([
  ["is there", [message(1, { SendDate: 99_000 })], { Id: 1 }],
  [
    "isn't there",
    [
      message(1, { SendDate: 99_000, Body: '"Inna treść"' }),
      message(2, { SendDate: 99_000, Receiver: [{ Id: 51 }] }),
    ],
    null,
  ],
  ["said the same on another day", [message(1)], null],
  ["can't be looked for", undefined, undefined],
])("a letter that was sent %s", async (_state, inSended, found) => {
  const sent = inSended?.map((one) => ({ Receiver: [{ Id: 50 }], ...one }));
  const looked = await tryFindSent(
    client(sent ? { inSended: sent } : {}),
    letterTo(["50"], "Temat", "Treść "),
    99_500,
  );
  expect(looked).toEqual(typeof found === "object" && found ? expect.objectContaining(found) : found);
});
