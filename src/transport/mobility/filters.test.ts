import { expect, test } from "vitest";
import { filtersFor, getMarkersForMap, toggled, type Unwanted } from "./filters";
import { type SharedVehicle, vehicle } from "./vehicles";

const operators = [
  { name: 111, title: "Mevo" },
  { name: 2048, title: "Quick" },
];
const vehicles = Object.entries({
  bike: { providerId: 111, type: "bycicle" },
  station: { providerId: "112", types: ["bycicle", "bycicle-e"] },
  car: { providerId: "2048", type: "car", gearbox: "manualna", fuelType: "spalinowy" },
  both: { providerId: 2048, type: "car", types: ["car", "bycicle"] },
  odd: { providerId: 2048, type: "boat" },
  stranger: { providerId: 7, type: "car" },
}).map(([model, sent]) => vehicle({ ...sent, model, providerVehicleId: model }, []) as SharedVehicle);

test.each<[without: Parameters<typeof toggled>[1], names: (string | number)[], left: string]>([
  ["types", [], "bike station car both"],
  ["types", ["car"], "bike station both"],
  ["types", ["bycicle-e", "bycicle", "car", "scooter", "un-pedal-scooter", "bus"], "station"],
  ["gearboxFilters", ["manual"], "bike station both"],
  ["engineFilters", ["hybrid", "electric", "fossil"], "bike station both"],
  ["operatorFilters", [111], "car both"],
])("of the %s, %j aren't wanted", (group, names, left) => {
  const none: Unwanted = new Set();
  const unwanted = names.reduce((before, name) => toggled(before, group, { name, selected: true }), none);
  expect(getMarkersForMap(vehicles, filtersFor(operators, unwanted)).map(({ model }) => model)).toEqual(
    left.split(" "),
  );
});
