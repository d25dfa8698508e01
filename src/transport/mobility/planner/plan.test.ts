import { expect, test } from "vitest";
import { filtersFor, toggled, type Unwanted } from "../filters";
import { type Itinerary, type ItineraryLeg, keptItineraries, planQuery } from "./plan";

const types = ["bycicle-e", "bycicle", "car", "scooter", "un-pedal-scooter", "bus"];
const engines = ["hybrid", "electric", "fossil"];
const operators = [
  { name: 111, title: "Mevo" },
  { name: 2048, title: "A&B" },
];

const without = (names: Partial<Record<Parameters<typeof toggled>[1], readonly (string | number)[]>>) => {
  let unwanted: Unwanted = new Set();
  for (const [group, all] of Object.entries(names))
    for (const name of all) unwanted = toggled(unwanted, group as "types", { name, selected: true });
  return filtersFor(operators, unwanted);
};

test.each([
  ["all that moves", without({}), "&maxWalkDistance=4000"],
  [
    "only cars and bicycles",
    without({ types: types.filter((name) => name !== "car" && name !== "bycicle") }),
    "&vehicleTypesAllowed=BIKE&vehicleTypesAllowed=CAR&maxWalkDistance=4000&transitAllowed=false",
  ],
  [
    "some of each",
    without({
      types: ["car"],
      engineFilters: ["fossil"],
      operatorFilters: [111],
      gearboxFilters: ["manual"],
    }),
    "&fuelTypesAllowed=hybrid&fuelTypesAllowed=electric&providersAllowed=A%26B&gearboxesAllowed=automatic&vehicleTypesAllowed=EBIKE&vehicleTypesAllowed=BIKE&vehicleTypesAllowed=MOTORBIKE&vehicleTypesAllowed=KICKSCOOTER&maxWalkDistance=4000",
  ],
  ["no operator, but buses", without({ operatorFilters: [111, 2048] }), "&maxWalkDistance=4000"],
  ["public transport alone", undefined, "&maxWalkDistance=4000&transitAllowed=true&rentingAllowed=false"],
])("the planner's parameters for %s", (_, filters, query) => {
  expect(planQuery(filters, undefined)).toEqual({ query });
});

test("a time is sent in whole seconds", () => {
  expect(planQuery(undefined, 1_800_000_000_678).query).toMatch(/&timestampMillis=1800000000000$/);
});

test.each([
  ["engines", { types: ["bus"], engineFilters: engines, operatorFilters: [111, 2048] }, "ENGINES"],
  ["operators", { types: ["bus"], operatorFilters: [111, 2048] }, "PROVIDERS"],
  ["gearboxes", { types: ["bus"], gearboxFilters: ["automatic", "manual"] }, "GEARBOXES"],
  ["types but the bus", { types: types.slice(0, 5) }, "TYPES"],
])("without any %s there is no request", (_, names, what) => {
  expect(planQuery(without(names), undefined)).toEqual({ refusal: `PLANNER_PATH_NO_${what}_SELECTED` });
});

const way = (modes: string): Itinerary => ({
  startTime: 0,
  endTime: 0,
  legs: modes.split(" ").map((mode) => ({ mode }) as ItineraryLeg),
});

test.each([
  ["walking only where nothing goes", {}, ["WALK", "WALK WALK"], ["WALK", "WALK WALK"]],
  ["what goes rather than walks", {}, ["WALK", "WALK BUS", "WALK CAR"], ["WALK BUS", "WALK CAR"]],
  ["no car to the bus", {}, ["CAR BUS", "BICYCLE TRAM"], ["BICYCLE TRAM"]],
  ["no bus for those who want none", { types: ["bus"] }, ["WALK BUS", "CAR"], ["CAR"]],
])("%s", (_, names, found, kept) => {
  expect(keptItineraries(found.map(way), without(names))).toEqual(kept.map(way));
});
