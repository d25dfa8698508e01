import type { Operator } from "./feed";
import { type Id, operators, type SharedVehicle } from "./vehicles";

type Group = "types" | "gearboxFilters" | "engineFilters" | "operatorFilters";

export interface FilterItem {
  name: Id;
  selected: boolean;
  /** The value in the vehicles' records, if it isn't `name`. */
  name2?: string;
  /** The trip planner's name for a type of vehicle. */
  nameFilter?: string;
  title?: string;
}

export type Filters = Readonly<Record<Group, readonly FilterItem[]>>;

type Choice = Omit<FilterItem, "selected">;

const choices: Record<Exclude<Group, "operatorFilters">, readonly Choice[]> = {
  types: [
    { name: "bycicle-e", nameFilter: "EBIKE" },
    { name: "bycicle", nameFilter: "BIKE" },
    { name: "car", nameFilter: "CAR" },
    { name: "scooter", nameFilter: "MOTORBIKE" },
    { name: "un-pedal-scooter", nameFilter: "KICKSCOOTER" },
    { name: "bus", nameFilter: "BUS" },
  ],
  gearboxFilters: [
    { name: "automatic", name2: "automatyczna" },
    { name: "manual", name2: "manualna" },
  ],
  engineFilters: [
    { name: "hybrid", name2: "hybrydowy" },
    { name: "electric", name2: "elektryczny" },
    { name: "fossil", name2: "spalinowy" },
  ],
};

/** The filters that are switched off, as group and name. So filters that are added later begin switched on. */
export type Unwanted = ReadonlySet<string>;

const mark = (group: Group, { name }: Choice) => `${group} ${name}`;

export function filtersFor(known: readonly Operator[], unwanted: Unwanted): Filters {
  const items = (group: Group, all: readonly Choice[]) =>
    all.map((choice) => ({ ...choice, selected: !unwanted.has(mark(group, choice)) }));
  return {
    types: items("types", choices.types),
    gearboxFilters: items("gearboxFilters", choices.gearboxFilters),
    engineFilters: items("engineFilters", choices.engineFilters),
    operatorFilters: items("operatorFilters", known),
  };
}

export function toggled(unwanted: Unwanted, group: Group, item: FilterItem): Unwanted {
  const next = new Set(unwanted);
  if (!next.delete(mark(group, item))) next.add(mark(group, item));
  return next;
}

/**
 * The vehicles that the map shows. A filter hides only vehicles that have a value for it: a vehicle without an
 * engine passes every choice of engines.
 */
export function getMarkersForMap(vehicles: readonly SharedVehicle[], filters: Filters) {
  const chosen = (group: Group, field: "name" | "name2") =>
    new Set(filters[group].filter(({ selected }) => selected).map((item) => String(item[field])));
  const types = chosen("types", "name");
  const gearboxes = chosen("gearboxFilters", "name2");
  const engines = chosen("engineFilters", "name2");
  const operating = chosen("operatorFilters", "name");
  // They belong to the operator of the bikes.
  if (operating.has(String(operators.mevo))) operating.add(String(operators.mevoStations));
  return vehicles.filter(
    ({ type, types: all, gearbox, fuelType, providerId }) =>
      (!type || types.has(type) || all.some((one) => types.has(one))) &&
      (!gearbox || gearboxes.has(gearbox)) &&
      (!fuelType || engines.has(fuelType)) &&
      (!providerId || operating.has(String(providerId))),
  );
}
