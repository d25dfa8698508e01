/*
 * Runs the location code against a stubbed `navigator` and a fake clock, and the address lookups
 * against mocked geocoder replies. A test sets `answers`, `permission` or the phone's service
 * first, starts the request, lets all timers run, and only then awaits the result. `asked` and
 * `said` record what reached the phone and the user; they and the phone's state are reset before
 * each test.
 */
import { beforeEach, describe, expect, test, vi } from "vitest";
import { Common } from "@/common";
import { phone } from "@/platform/phone";
import { api } from "../api";
import {
  GPSSingleAge,
  getAddressByCoordsOSM,
  getCoordsByAddressOSM,
  getCurrentPosition,
  ownLocation,
  type Tracking,
} from ".";

/**
 * "fails" calls the error callback at once. "silence" calls neither callback, so only the time-out
 * in `position.ts` ends the request.
 */
type Answer = { latitude: number; longitude: number } | "fails" | "silence";

/** What the phone answers to each request; the last entry repeats. */
let answers: Answer[];
/**
 * The `maximumAge` of each request, in order, which shows whether a second try was made.
 */
let asked: number[];
let permission: PermissionState;
const said = vi.fn();

beforeEach(() => {
  vi.useFakeTimers();
  answers = [{ latitude: 54.5, longitude: 18.25 }];
  asked = [];
  permission = "granted";
  phone.locationService = "on";
  said.mockClear();
  Object.assign(Common, {
    currentLang: "pl",
    // Messages are recorded by their tag, so the tests don't depend on the wording.
    setAlert: ({ alertTag }: { alertTag: string }) => said(alertTag),
  });
  vi.stubGlobal("navigator", {
    permissions: { query: async () => ({ state: permission }) },
    geolocation: {
      getCurrentPosition(
        found: (position: object) => void,
        failed: (error: Error) => void,
        { maximumAge }: PositionOptions,
      ) {
        asked.push(Number(maximumAge));
        const answer = answers.length > 1 ? answers.shift() : answers[0];
        if (answer === "fails") failed(new Error("no fix"));
        else if (answer !== "silence") found({ coords: answer });
      },
    },
  });
  // Vitest runs the returned function after each test, which gives the real clock and globals
  // back.
  return () => {
    vi.useRealTimers();
    vi.unstubAllGlobals();
  };
});

// A failed request for a position up to 30 seconds old is repeated once with age 0. In the last
// row both requests run into the 20-second limit, so the result is false after 40 seconds of fake
// time.
test.each<[Answer[], ages: number[], found: boolean]>([
  [[{ latitude: 1, longitude: 2 }], [30_000], true],
  [["fails", { latitude: 1, longitude: 2 }], [30_000, 0], true],
  [["silence"], [30_000, 0], false],
])("a position: %j", async (given, ages, found) => {
  answers = given;
  const position = getCurrentPosition("test", GPSSingleAge);
  // Has to come before the await: with a fake clock, a silent request would otherwise never end.
  await vi.runAllTimersAsync();
  expect(Boolean(await position)).toBe(found);
  expect(asked).toEqual(ages);
});

describe("the switch of a map", () => {
  /** Presses the button of a screen that keeps the value; `changes` holds the values that the map got. */
  async function press(tracking: Tracking = "off", signal?: AbortSignal) {
    const changes: unknown[] = [];
    const done = ownLocation.toggleTrackLocation({
      tracking,
      signal,
      onTracking: (now) => changes.push(now),
      onPosition: ({ latitude, longitude }) => changes.push([latitude, longitude]),
      onServiceOff: () => said("the screen's own"),
    });
    await vi.runAllTimersAsync();
    await done;
    return changes;
  }

  test("turns on at the user's position, and off again", async () => {
    expect(await press()).toEqual(["starting", [54.5, 18.25], "on"]);
    // Turning off returns before any request, so no "starting" and no position come first.
    expect(await press("on")).toEqual(["off"]);
  });

  test.each<[what: string, prepare: () => void, messages: string[]]>([
    [
      "the service is off",
      () => {
        // `onServiceOff` is given, so the general message is left out and the user gets one
        // message, not two.
        phone.locationService = "off";
      },
      ["the screen's own"],
    ],
    [
      "the user allows nothing",
      () => {
        permission = "denied";
      },
      ["permissions-location-uni"],
    ],
    [
      "the phone stays silent",
      () => {
        answers = ["silence"];
      },
      [],
    ],
  ])("goes back to off when %s, and can be pressed again", async (_what, prepare, messages) => {
    prepare();
    expect(await press()).toEqual(["starting", "off"]);
    expect(said.mock.calls.flat()).toEqual(messages);
  });

  test("works for each map by itself, and doesn't move a map after an abort", async () => {
    const left = new AbortController();
    // The first map's request takes the silence, and the second map's gets the place.
    answers = ["silence", { latitude: 1, longitude: 2 }];
    const first = press("off", left.signal);
    // "starting" was already reported when `press` returned. The abort stops what would follow:
    // both the move of the map and the final value.
    left.abort();
    const second = press();
    expect(await first).toEqual(["starting"]);
    expect(await second).toEqual(["starting", [1, 2], "on"]);
    expect(await press("starting")).toEqual(["off"]);
  });
});

const reply = <Data>(data: Data) => ({ status: 200, headers: {}, data });

// `nameAt` gives an empty text for a missing name, which becomes false here; undefined is kept for
// a geocoder that doesn't answer.
test.each([
  ["Rybacka 3, Morvik, Poland", "Rybacka 3, Morvik"],
  ["Rybacka 3, Morvik, Polska, Poland", "Rybacka 3, Morvik"],
  [undefined, false],
])("the address %j reads %j", async (display_name, address) => {
  vi.spyOn(api.geocode, "getAddressByCoordsOSM").mockResolvedValue(reply({ display_name }));
  const found = await getAddressByCoordsOSM(54.5, 18.25);
  expect(found).toEqual(address && { coords: { lat: 54.5, lng: 18.25 }, address });
});

test("an address gives the best place, or all places", async () => {
  const hits = [1, 2].map((n) => ({ lat: `${n}`, lon: `${n}`, display_name: `${n}, Poland ` }));
  vi.spyOn(api.geocode, "getCoordsByAddressOSM").mockResolvedValue(reply(hits));
  const places = [
    { lat: "1", lng: "1", address: "1" },
    { lat: "2", lng: "2", address: "2" },
  ];
  expect(await getCoordsByAddressOSM("Rybacka")).toEqual(places[0]);
  expect(await getCoordsByAddressOSM("Rybacka", true)).toEqual(places);
  // The mocked reply holds this same array, so emptying it makes the next lookup find nothing.
  // Even with `list`, that gives false and not an empty array.
  hits.length = 0;
  expect(await getCoordsByAddressOSM("Rybacka", true)).toBe(false);
});
