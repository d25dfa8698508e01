import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Common } from "@/common";
import type { LatLng } from "@/ui/map";
import { Guide } from "./guide";
import type { ParkingPlace } from "./places";
import { findWay } from "./way";

const here = { latitude: 54.6, longitude: 17 };
const east = (degrees: number): LatLng => ({ ...here, longitude: 17 + degrees });
let driver: LatLng;
let answer: boolean;
const said: string[] = [];

vi.mock("@/i18n", () => ({ getTranslateDirect: async () => ({ text: (key: string) => key }) }));
vi.mock("@/services/say", () => ({ say: (key: string) => said.push(key) }));
vi.mock("@/services/confirm", () => ({
  confirm: async (_: string, question: string) => {
    said.push(question);
    return answer;
  },
}));
vi.mock("@/services/location", () => ({
  tryEnableGPS: async () => ({ status: true }),
  findOwnPosition: async () => driver,
  getCurrentPosition: async () => ({ coords: driver }),
  getAddressByCoordsOSM: async () => ({ address: "Lipowa 5, Morvik" }),
}));
vi.mock("@/ui/map", async () => import("@/ui/map/haversine"));
vi.mock("./way", async (original) => ({ ...(await original<object>()), findWay: vi.fn() }));
vi.mock("@/services/api", () => ({ api: {} }));
vi.mock("@/transport/section", () => ({ isAddressInAllowedCity: () => true }));

const place = (id: number, free: number, degrees: number): ParkingPlace => ({
  id,
  free,
  location: east(degrees),
  spaces: [],
});
const target = place(1, 1, 0.1);
const way = { legs: [[here, east(0.1)]], metres: 6500 };
const tick = (times = 1) => vi.advanceTimersByTimeAsync(5000 * times);

let guide: Guide;
beforeEach(async () => {
  vi.useFakeTimers();
  Object.assign(Common, {
    isComponentFocused: { Transport: true },
    isAlert: () => false,
    setAlert: ({ alert }: { alert: string }) => said.push(alert),
  });
  said.length = 0;
  driver = here;
  vi.mocked(findWay).mockReset().mockResolvedValue(way);
  guide = new Guide("Transport");
  await guide.start(target);
});
afterEach(() => {
  guide.stop();
  vi.useRealTimers();
});
const told = () => said.map((key) => key.replace("PARKING_THINGSBOARD_NAVIGATOR_", ""));

test("a wrong turn without a network counts once, and a new way is requested until there is an answer", async () => {
  vi.mocked(findWay).mockResolvedValue("unanswered");
  driver = { latitude: 54.65, longitude: 17 };
  await tick(10);
  expect(guide.state.drive).toBeDefined();
  expect(vi.mocked(findWay).mock.calls.length).toBeGreaterThan(5);
  vi.mocked(findWay).mockResolvedValue("none");
  await tick();
  expect([guide.state.drive, told()]).toEqual([undefined, ["NO_ROUTE_CANCEL"]]);
});

test("guiding ends when the driver leaves the way a sixth time", async () => {
  for (let turn = 1; turn <= 6; turn++) {
    expect(guide.state.drive).toBeDefined();
    driver = { latitude: 54.65, longitude: 17 };
    await tick();
    driver = here;
    await tick();
  }
  expect([guide.state.drive, told()]).toEqual([undefined, ["AWAY_CONTINUOUSLY"]]);
});

test("if the place is taken, the drive goes on to the nearest free one, with a new way", async () => {
  answer = true;
  vi.mocked(findWay).mockResolvedValue({ ...way, metres: 900 });
  await guide.update([place(1, 0, 0.1), place(2, 1, 0.05), place(3, 1, 0.02), place(4, 0, 0.01)]);
  await tick();
  expect(guide.state.drive).toMatchObject({ target: { id: 3 }, way: { metres: 900 } });
  expect(told()).toEqual(["QUESTION_NEXT"]);
});

test.each([
  ["keeps the taken place", [place(1, 0, 0.1)], true],
  ["can't keep one that has gone", [], false],
])("after refusing another place, the driver %s", async (_, places, isDriving) => {
  answer = false;
  await guide.update(places);
  await guide.update([...places]);
  expect([Boolean(guide.state.drive), told()]).toEqual([isDriving, ["QUESTION_NEXT"]]);
});

test("another place is offered as soon as no other message shows", async () => {
  Common.isAlert = () => "another";
  await guide.update([place(1, 0, 0.1)]);
  expect(told()).toEqual([]);
  Common.isAlert = () => false;
  await tick();
  expect(told()).toEqual(["QUESTION_NEXT"]);
});

test("an answer after the arrival changes nothing", async () => {
  answer = true;
  const asked = guide.update([place(1, 0, 0.1), place(2, 1, 0.05)]);
  guide.stop();
  await asked;
  expect(guide.state.drive).toBeUndefined();
  driver = east(0.1);
  await guide.start(target);
  expect(told()).toContain("TOO_CLOSE");
});

test("a minute on another screen ends the drive, but a minute without a network doesn't", async () => {
  Object.assign(Common, { isComponentFocused: { Transport: false }, connected: false });
  await tick(30);
  Common.connected = true;
  await tick(11);
  expect(guide.state.drive).toBeDefined();
  await tick(4);
  expect(guide.state.drive).toBeUndefined();
});
