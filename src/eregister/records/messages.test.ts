import { DateTime } from "luxon";
import { expect, test } from "vitest";
import type { LibrusDataset } from "@/services/context";
import type { LibrusClient } from "../pupil";
import { type MessageFilter, tryGetMessages } from "./messages";

const dataset = { common: { profile: { Id: 7 } } } as LibrusDataset;

const at = (time: string) => DateTime.fromFormat(time, "dd.MM.yyyy HH:mm").toSeconds();
const message = (Id: number, more: object = {}) => ({
  Id,
  Subject: '"Temat"',
  Body: '"Tre\\u015b\\u0107"',
  SendDate: 0,
  ...more,
});

/** A register with these folders, by the flags that ask for them. */
const client = (folders: Record<string, object[]>) =>
  ({
    get: async (path: string) => {
      const query = new URLSearchParams(path.split("?")[1]);
      const [page, limit] = ["page", "limit"].map((name) => Number(query.get(name)));
      const flags = [...query.keys()].filter((name) => name.startsWith("in")).join();
      return {
        Messages: folders[flags]?.slice((Number(page) - 1) * Number(limit), Number(page) * Number(limit)),
      };
    },
  }) as unknown as LibrusClient;

const idsOf = async (
  folders: Record<string, object[]>,
  filter: MessageFilter & { page?: number; limit?: number },
) => (await tryGetMessages(client(folders), dataset, filter)).map(({ Id }) => Id);

test("pages go on where the last one ended, in the trash from what was received to what was sent", async () => {
  const received = Array.from({ length: 8 }, (_, index) => message(index));
  expect(await idsOf({ inReceived: received }, { folder: "received", page: 1, limit: 5 })).toEqual([5, 6, 7]);
  const trash = {
    inTrash: [message(1), message(2)],
    "inSended,inTrash": [3, 4, 5, 6].map((id) => message(id)),
  };
  expect(await idsOf(trash, { folder: "trash", limit: 5 })).toEqual([1, 2, 3, 4, 5]);
  expect(await idsOf(trash, { folder: "trash", page: 1, limit: 5 })).toEqual([6]);
});

test.each<[MessageFilter, number[]]>([
  [{ key: "TREŚĆ" }, [1, 2, 3]],
  [{ key: "wywiadówka  temat" }, [1, 2, 3]],
  [{ key: "wywiadówka" }, []],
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
  expect(await idsOf({ inReceived }, { folder: "received", ...filter })).toEqual(ids);
});
