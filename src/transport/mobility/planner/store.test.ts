import { beforeEach, expect, test, vi } from "vitest";
import { plainStorage } from "@/platform/storage";
import { api } from "@/services/api";
import { RequestFailure } from "@/services/http";
import { filtersFor } from "../filters";
import type { LocatedAddress } from "./address";
import { type Found, getCoordsByAddress, getCoordsByCurrentLocation } from "./places";
import { Plan } from "./store";

vi.mock("./places", () => ({ getCoordsByAddress: vi.fn(), getCoordsByCurrentLocation: vi.fn() }));

const place = (address: string): LocatedAddress => ({ address, coords: { lat: 54, lng: address.length } });
const itineraries = [{ startTime: 0, endTime: 60_000, legs: [{ mode: "BUS" }] }];
const reply = (data: object) => ({ status: 200, headers: {}, data });
const rest = () => new Promise((done) => setTimeout(done));

const request = vi.spyOn(api.transport, "getZevedRoute");
const trips = () => request.mock.calls.map(([{ from, to }]) => `${from} > ${to}`);
const ownPosition = vi.mocked(getCoordsByCurrentLocation);

let plan: Plan;
let told: string[];
/** The pending searches by their text. The test answers them when it wants. */
let asked: Record<string, (found: Found) => void>;
async function find(text: string, found: Found = { places: [place(text)] }) {
  asked[text]?.(found);
  await rest();
}

beforeEach(() => {
  told = [];
  asked = {};
  vi.mocked(getCoordsByAddress).mockImplementation((text) => new Promise((done) => (asked[text] = done)));
  ownPosition.mockReset().mockResolvedValue({ places: [place("Here")] });
  request.mockReset().mockResolvedValue(reply({ itineraries }));
  plan = new Plan("Transport", (alert) => told.push(alert));
});

test("two places typed quickly lead to one search, whichever is found first", async () => {
  plan.enter("to");
  plan.leave("to", "Port");
  plan.enter("from");
  await find("Port");
  plan.leave("from", " Rynek");
  await find("Rynek");
  expect(trips()).toEqual(["54,5 > 54,4"]);
  expect(ownPosition).not.toHaveBeenCalled();

  plan.leave("from", "Zamek");
  plan.leave("to", "Las");
  await find("Las");
  await find("Zamek");
  expect(trips()).toEqual(["54,5 > 54,4", "54,5 > 54,3"]);
});

test("without a start, the trip begins at the phone's position", async () => {
  plan.choose("to", place("Port"));
  await rest();
  expect(trips()).toEqual(["54,4 > 54,4"]);
  expect(plan.state.result?.address).toMatchObject({ srcLocation: "Here", dstLocation: "Port" });
});

test("after some minutes, the phone's position is looked up again", async () => {
  vi.useFakeTimers({ toFake: ["Date"] });
  plan.choose("to", place("Port"));
  await rest();
  vi.setSystemTime(Date.now() + 3_600_000);
  ownPosition.mockResolvedValue({ places: [place("Elsewhere")] });
  plan.choose("to", place("Home"));
  await rest();
  expect(plan.state.result?.address).toMatchObject({ srcLocation: "Elsewhere", dstLocation: "Home" });

  // If the phone isn't found, the second tap takes the earlier place.
  vi.setSystemTime(Date.now() + 3_600_000);
  ownPosition.mockResolvedValue({});
  for (const expected of [undefined, { srcLocation: "Elsewhere", dstLocation: "Port" }]) {
    plan.clearResult();
    plan.choose("to", place("Port"));
    await rest();
    expect(plan.state.result?.address).toEqual(expected && expect.objectContaining(expected));
  }

  // On the way back, the trip ends where it began.
  plan.turnAround();
  vi.setSystemTime(Date.now() + 3_600_000);
  ownPosition.mockResolvedValue({ places: [place("Here")] });
  plan.choose("to", place("Port"));
  await rest();
  expect(plan.state.result?.address).toMatchObject({ srcLocation: "Port", dstLocation: "Elsewhere" });
  vi.useRealTimers();
});

test("trips that have left are looked for again from where the user is by now", async () => {
  plan.choose("to", place("Port"));
  await rest();
  vi.useFakeTimers({ toFake: ["Date"], now: Date.now() + 3_600_000 });
  ownPosition.mockResolvedValueOnce({ alert: "PLANNER_GEOCODE_NETWORK_FAILED_ERROR" });
  plan.refreshOldResult();
  await rest();
  // If the phone isn't found, they begin at the earlier place.
  expect([trips().length, told, plan.state.result]).toMatchObject([2, [], { isFromHere: false }]);
  vi.setSystemTime(Date.now() + 3_600_000);
  ownPosition.mockResolvedValueOnce({ places: [place("Elsewhere")] });
  plan.refreshOldResult();
  await rest();
  expect(plan.state.result).toMatchObject({ address: { srcLocation: "Elsewhere" }, isFromHere: true });

  // The trips are closed before the phone is found.
  vi.setSystemTime(Date.now() + 3_600_000);
  plan.refreshOldResult();
  plan.clearResult();
  await rest();
  vi.useRealTimers();
  expect([trips().length, plan.state.result]).toEqual([3, undefined]);
  // Nobody who only comes back is asked to allow it.
  expect(ownPosition.mock.calls.map(([screen]) => screen).filter(Boolean)).toEqual(["Transport"]);
});

test("once the start is there, the places below the fields are for the destination", async () => {
  const rowsFill = () => [plan.fieldFor("place"), plan.fieldFor("own")];
  plan.enter("from");
  expect(rowsFill()).toEqual(["from", "from"]);
  plan.leave("from", "Rynk");
  expect(plan.fieldFor("place")).toBe("to");
  await find("Rynk", { alert: "ADDRESS_NOT_FOUND" });
  expect(rowsFill()).toEqual(["from", "from"]);
  plan.choose("from", place("Rynek"));
  expect(rowsFill()).toEqual(["to", "to"]);
  plan.choose("to", place("Port"));
  expect(rowsFill()).toEqual(["to", "from"]);

  plan.enter("to");
  plan.leave("to", "Port");
  expect(rowsFill()).toEqual(["to", "from"]);

  // The start is emptied by its button, which doesn't give it the focus.
  plan.leave("from", "");
  expect(rowsFill()).toEqual(["from", "from"]);

  // The user picks another start on the map, though the phone is still being located.
  ownPosition.mockReturnValueOnce(new Promise(() => {}));
  plan.choose("to", place("Port"));
  plan.enter("from");
  plan.leave("from", "Ry", true);
  plan.setCovered(true);
  expect(rowsFill()).toEqual(["from", "from"]);
  plan.choose("from", place("Home!"));
  expect(rowsFill()).toEqual(["to", "from"]);
});

test("after the phone wasn't found, a second tap on a place or on the phone's position tries again", async () => {
  plan.enter("to");
  ownPosition.mockResolvedValueOnce({}).mockResolvedValueOnce({});
  for (const _ of ["first", "second"]) {
    plan.choose(plan.fieldFor("place"), place("Port!"));
    await rest();
  }
  expect(plan.fieldFor("own")).toBe("from");
  await plan.chooseOwn(plan.fieldFor("own"));
  await rest();
  expect(trips()).toEqual(["54,4 > 54,5"]);
});

test("choosing a place cancels the search for the typed text", async () => {
  plan.choose("from", place("Home"));
  plan.enter("to");
  plan.leave("to", "Po");
  plan.choose("to", place("Work!"));
  await find("Po", { alert: "PLANNER_GEOCODE_OUT_OF_ALLOWED_RANGE" });
  expect(plan.state.to.place.address).toBe("Work!");
  expect(told).toEqual([]);
  expect(trips()).toEqual(["54,4 > 54,5"]);
});

test("choosing another place, or closing the planner, cancels the search", () => {
  const close = plan.open();
  plan.leave("from", "Po");
  plan.leave("to", "La");
  const signals = vi
    .mocked(getCoordsByAddress)
    .mock.calls.slice(-2)
    .map(([, { signal }]) => signal);
  const ended = () => signals.map((signal) => signal?.aborted);
  plan.choose("from", place("Home"));
  expect(ended()).toEqual([true, false]);
  close();
  expect(ended()).toEqual([true, true]);
});

test("the phone's position can be chosen while a text is typed or searched for", async () => {
  plan.enter("from");
  plan.leave("from", "Po");
  await plan.chooseOwn("from");
  await find("Po", { alert: "PLANNER_GEOCODE_OUT_OF_ALLOWED_RANGE" });
  expect([plan.state.from.place.address, told]).toEqual(["Here", []]);

  plan.enter("from");
  await plan.chooseOwn("from");
  plan.choose("to", place("Port!"));
  await rest();
  expect(trips()).toEqual(["54,4 > 54,5"]);
});

test("typing a start cancels the search for the phone's position", async () => {
  let locate = (_: Found) => {};
  ownPosition.mockReturnValueOnce(new Promise((done) => (locate = done)));
  plan.choose("to", place("Port"));
  plan.enter("from");
  locate({ places: [place("Here!!")] });
  await rest();
  expect(plan.state.from).toMatchObject({ place: { address: "" }, seeking: undefined });
  plan.leave("from", "Rynek");
  await find("Rynek");
  expect(trips()).toEqual(["54,5 > 54,4"]);

  // Leaving the start empty begins the trip at the phone's position.
  plan.leave("from", "");
  ownPosition.mockReturnValueOnce(new Promise(() => {}));
  plan.choose("to", place("Zamek"));
  plan.enter("from");
  plan.leave("from", "");
  await rest();
  expect(trips().at(-1)).toBe("54,4 > 54,5");
});

test("a failed search is reported once no page covers the fields", async () => {
  const missing = { alert: "PLANNER_GEOCODE_OUT_OF_ALLOWED_RANGE" } as const;
  plan.leave("to", "Po");
  plan.leave("from", "La");
  plan.setCovered(true);
  await find("Po", missing);
  await find("La", missing);
  expect(told).toEqual([]);
  plan.choose("from", place("Home"));
  plan.choose("to", place("Port"));
  plan.setCovered(false);
  expect(told).toEqual([]);

  plan.leave("to", "Po");
  plan.setCovered(true);
  await find("Po", missing);
  plan.setCovered(false);
  plan.setCovered(true);
  plan.setCovered(false);
  expect(told).toEqual([missing.alert]);
});

test("the typed text stays if the phone's position isn't found", async () => {
  ownPosition.mockResolvedValue({ alert: "PLANNER_LOCATION_ERROR" });
  plan.enter("from");
  const sought = plan.chooseOwn("from");
  plan.leave("from", "Rynek");
  await sought;
  plan.choose("to", place("Port"));
  await find("Rynek");
  expect(trips()).toEqual(["54,5 > 54,4"]);
});

test("a time chosen during a search starts a new search", async () => {
  let answer = (_: ReturnType<typeof reply>) => {};
  request.mockReturnValueOnce(new Promise((done) => (answer = done)));
  plan.choose("from", place("Home!"));
  plan.choose("to", place("Port"));
  const leaveAt = Math.ceil(Date.now() / 1000) * 1000;
  plan.setTime(leaveAt);
  const later = [{ ...itineraries[0], startTime: leaveAt }];
  request.mockResolvedValueOnce(reply({ itineraries: later }));
  answer(reply({ itineraries }));
  await rest();
  expect(request.mock.lastCall?.[0].extra).toContain(`&timestampMillis=${leaveAt}`);
  expect(plan.state).toMatchObject({ isSearching: false, result: { itineraries: later } });

  // Closing the dialog means "now".
  plan.setTime(undefined);
  await rest();
  expect(request.mock.lastCall?.[0].extra).not.toContain("timestampMillis");
  expect(plan.state.result).toMatchObject({ itineraries });
});

test("a text that wasn't found stays, and is searched for again when a trip needs it", async () => {
  plan.leave("from", "Rynk");
  await find("Rynk", { alert: "PLANNER_GEOCODE_NETWORK_FAILED_ERROR" });
  expect(plan.state.from).toMatchObject({ place: { address: "Rynk", coords: false }, seeking: undefined });
  plan.choose("to", place("Port"));
  await find("Rynk");
  expect(trips()).toEqual(["54,4 > 54,4"]);
});

test("turning the trip around searches at once if both places are known", async () => {
  plan.choose("from", place("Home!"));
  plan.turnAround();
  plan.choose("to", place("Port"));
  await rest();
  expect(trips()).toEqual(["54,4 > 54,5"]);
  // The way back begins there, so another destination belongs in the other field, also once that was emptied.
  plan.leave("from", "");
  expect(plan.fieldFor("recent")).toBe("from");
  plan.choose("from", place("Home!"));
  await rest();
  plan.turnAround();
  await rest();
  expect(trips().at(-1)).toBe("54,5 > 54,4");
  expect(plan.state.result?.address.srcLocation).toBe("Home!");

  // Choosing the place where the way back begins does the same.
  plan.turnAround();
  await rest();
  plan.clearResult();
  plan.choose(plan.fieldFor("recent"), place("Port"));
  await rest();
  expect(plan.state.result?.address).toMatchObject({ srcLocation: "Home!", dstLocation: "Port" });
});

test("choosing the earlier start as the destination turns the trip around, unless it begins elsewhere by now", async () => {
  const chooseStart = async () => {
    plan.choose("to", place("Here"));
    await rest();
    return trips().at(-1);
  };
  plan.choose("to", place("Port!"));
  await rest();
  expect(await chooseStart()).toBe("54,5 > 54,4");
  plan.turnAround();
  await rest();

  // On a phone, the row acts before the start is left.
  plan.enter("from");
  await chooseStart();
  plan.leave("from", "Las");
  await find("Las");
  expect(trips().at(-1)).toBe("54,3 > 54,4");

  plan.choose("from", place("Here"), Date.now());
  plan.choose("to", place("Port!"));
  await rest();
  vi.useFakeTimers({ toFake: ["Date"], now: Date.now() + 3_600_000 });
  ownPosition.mockResolvedValue({ places: [place("Elsewhere")] });
  expect(await chooseStart()).toBe("54,9 > 54,4");
  vi.useRealTimers();
});

test("after a tap on a row, the typed text is searched for only if that row sets no place", async () => {
  plan.choose("from", place("Home!"));
  plan.enter("to");
  plan.leave("to", "Port", true);
  plan.setCovered(true);
  await rest();
  expect([Object.keys(asked), trips()]).toEqual([[], []]);
  plan.choose("to", place("Las"));
  plan.setCovered(false);
  await rest();
  expect([Object.keys(asked), trips()]).toEqual([[], ["54,5 > 54,3"]]);

  plan.enter("to");
  plan.leave("to", "Port", true);
  plan.setCovered(true);
  plan.setCovered(false);
  await find("Port");
  expect(trips().at(-1)).toBe("54,5 > 54,4");
});

test("coming back after some minutes searches again for a trip that begins now", async () => {
  const now = vi.spyOn(Date, "now");
  plan.choose("from", place("Home!"));
  plan.choose("to", place("Port"));
  await rest();
  plan.refreshOldResult();
  expect(trips()).toHaveLength(1);
  now.mockReturnValue(Date.now() + 180_000);
  request.mockRejectedValueOnce(new RequestFailure("failed"));
  plan.refreshOldResult();
  await rest();
  expect([trips().length, told, plan.state.result?.itineraries]).toMatchObject([2, [], itineraries]);
  now.mockRestore();
});

test.each([
  [
    "the city doesn't answer",
    () => request.mockRejectedValue(new RequestFailure("failed")),
    "PLANNER_PATH_NETWORK_ERROR",
    3,
  ],
  ["nothing goes there", () => request.mockResolvedValue(reply({})), "PLANNER_PATH_NOT_FOUND", 2],
])("the last trips stay when %s, and other filters search again", async (_, fail, alert, times) => {
  plan.choose("from", place("Home!"));
  plan.choose("to", place("Port"));
  await rest();
  fail();
  await plan.search();
  expect(told).toEqual([alert]);
  expect(plan.state).toMatchObject({ isSearching: false, result: { itineraries } });
  plan.filters = filtersFor([], new Set(["types bus"]));
  for (const _ of ["back from the filters", "and from the map of a trip"]) {
    plan.refreshOldResult();
    await rest();
  }
  expect(told).toEqual(Array(times).fill(alert));
  expect(plan.state.result).toMatchObject({ itineraries });

  const found = [{ ...itineraries[0], price: 5 }];
  request.mockResolvedValue(reply({ itineraries: found }));
  plan.filters = filtersFor([], new Set());
  plan.refreshOldResult();
  await rest();
  expect(plan.state.result).toMatchObject({ itineraries: found });
});

test("after a first search without trips, other filters or another time search again", async () => {
  request.mockResolvedValue(reply({}));
  plan.choose("from", place("Home!"));
  plan.choose("to", place("Port"));
  await rest();
  plan.filters = filtersFor([], new Set());
  plan.refreshOldResult();
  await rest();
  plan.setTime(Date.now() + 60_000);
  await rest();
  request.mockResolvedValue(reply({ itineraries }));
  plan.setTime(undefined);
  await rest();
  expect(trips()).toHaveLength(4);
  expect(plan.state.result).toBeDefined();
});

test("trips show even if the search can't be stored", async () => {
  vi.spyOn(plainStorage, "set").mockRejectedValueOnce(new Error("full"));
  plan.choose("from", place("Home!"));
  plan.choose("to", place("Port"));
  await rest();
  expect(plan.state.result).toBeDefined();
});

test("filters that allow nothing clear the result without a request", async () => {
  plan.choose("from", place("Home!"));
  plan.choose("to", place("Port"));
  await rest();
  plan.filters = filtersFor(
    [],
    new Set(["types bus", "engineFilters hybrid", "engineFilters electric", "engineFilters fossil"]),
  );
  await plan.search();
  expect(told).toEqual(["PLANNER_PATH_NO_ENGINES_SELECTED"]);
  expect(plan.state.result).toBeUndefined();
  expect(trips()).toHaveLength(1);
  plan.filters = filtersFor([], new Set());
  plan.refreshOldResult();
  await rest();
  expect(plan.state.result).toBeDefined();
});

test("a trip can begin a minute ago and in eight days, not beyond", async () => {
  plan.choose("from", place("Home!"));
  plan.choose("to", place("Port"));
  await rest();
  plan.setTime(Date.now() - 61_000);
  plan.setTime(Date.now() + 8 * 86_400_000 + 1000);
  expect(told).toEqual(["PLANNER_TIME_ERROR", "PLANNER_TIME_ERROR"]);
  plan.setTime(Date.now() - 59_000);
  expect(trips()).toHaveLength(2);
});

test("once the chosen time has passed, the way back begins now", async () => {
  plan.choose("from", place("Home!"));
  plan.choose("to", place("Port"));
  await rest();
  plan.setTime(Date.now() + 3_600_000);
  await rest();
  vi.useFakeTimers({ toFake: ["Date"], now: Date.now() + 2 * 3_600_000 });
  plan.turnAround();
  await rest();
  vi.useRealTimers();
  expect([plan.state.leaveAt, told]).toEqual([undefined, ["PLANNER_TIME_ERROR"]]);
  expect(request.mock.lastCall?.[0].extra).not.toContain("timestampMillis");
  expect(trips()).toHaveLength(3);
});
