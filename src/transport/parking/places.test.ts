import { expect, test } from "vitest";
import { from } from "@/services/replies";
import { type Feed, feed, feedAfter, isInStreet, type ParkingPlace } from "./places";

const answer = (sent: object, before?: Feed) => from(feed, (reply) => feedAfter(reply, before))(sent, []);

const first = answer({
  key: "a",
  thingsboard: {
    unified: { city: "Morvik" },
    parkings: [
      { id: 1, lat: "54.5", lon: "17.1", free: 1, parkings: [{ id: "x", status: "free" }, { id: "y" }] },
      { id: 2, lat: 54.6, lon: 17.2, free: 2 },
    ],
  },
}) as Feed;
const brief = (feed?: Feed) => feed?.places.map(({ id, free, spaces }) => [id, free, spaces.length]);

test.each<[string, unknown, unknown]>([
  [
    "nothing new",
    [],
    [
      [1, 1, 2],
      [2, 2, 0],
    ],
  ],
  [
    "nothing new, in a record",
    {},
    [
      [1, 1, 2],
      [2, 2, 0],
    ],
  ],
  [
    "taken: no number counts as none",
    [{ id: "1" }, { id: 2, free: -2 }],
    [
      [1, 0, 2],
      [2, 0, 0],
    ],
  ],
  [
    "a new one, and one that has gone",
    [
      { id: 1, delete: true },
      { id: 3, free: 1, lat: 54, lon: 17 },
      { id: 9, delete: true },
    ],
    [
      [2, 2, 0],
      [3, 1, 0],
    ],
  ],
  [
    "spaces come and go",
    [{ id: 1, free: 1, parkings: [{ id: "x", delete: true }, { id: "z" }, { id: "q" }] }],
    [
      [1, 1, 3],
      [2, 2, 0],
    ],
  ],
  [
    "nothing said of its spaces",
    [
      { id: 1, free: 1, parkings: null },
      { id: 3, lat: 54, lon: 17, parkings: null },
    ],
    [
      [1, 1, 2],
      [2, 2, 0],
      [3, 0, 0],
    ],
  ],
  ["all anew", { parkings: [{ id: 5, free: 4, lat: 54, lon: 17 }, { id: 6 }] }, [[5, 4, 0]]],
])("an update: %s", (_, thingsboard, places) => {
  const after = answer({ key: "b", thingsboard }, first);
  expect([after?.key, brief(after)]).toEqual(["b", places]);
});

test("only a new position moves a place, and empty values change nothing", () => {
  const thingsboard = [{ id: 1, lat: 0, lon: "17.3", free: 1, parkings: [{ id: "x", status: "" }] }];
  const [place] = answer({ thingsboard }, first)?.places ?? [];
  expect(place).toMatchObject({
    location: { latitude: 54.5, longitude: 17.3 },
    spaces: [{ status: "free" }, {}],
  });
  expect(answer({ key: "c" }, first)).toBeUndefined();
  expect(answer({ thingsboard: { parkings: [] } })).toBeUndefined();
});

test("any word of a street finds it", () => {
  const place = { spaces: [{ Ulica: "Aleja Lipowa 5" }] } as ParkingPlace;
  const typed = ["lipowa", "Lipowa 12", "port, LIPO", ", -", "", "port", "5", "5a"];
  expect(typed.map((text) => isInStreet(place, text))).toEqual([
    ...[true, true, true],
    ...[false, false, false, false, false],
  ]);
  expect(isInStreet({ spaces: [] } as unknown as ParkingPlace, "lipowa")).toBe(false);
});
