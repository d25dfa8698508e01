import type { AlertKey } from "@/i18n";
import { id, list, number, type Read, record, text } from "@/services/replies";
import type { FilterItem, Filters } from "../filters";
import { type Id, isSame, isSameOperator, type SharedVehicle } from "../vehicles";
import type { LocatedAddress } from "./address";

/** Times are in milliseconds, durations in seconds. A missing one shows as nothing. */
const time = (sent: unknown, faults: string[]) => number(sent, faults) ?? Number.NaN;

const legStop = record({}, { lat: number, lon: number, name: text, arrival: number });

/** A part of a trip with one means of transport. */
const leg = record(
  { mode: text },
  {
    startTime: time,
    endTime: time,
    duration: time,
    /** The name of the bus or tram line. */
    route: text,
    routeShortName: text,
    headsign: text,
    from: legStop,
    to: legStop,
    intermediateTransitStops: list(legStop),
    legGeometry: record({}, { points: text }),
    /** The rented vehicle. The user's own vehicle has none. */
    vehicleDescription: record(
      {},
      { providerId: id, providerVehicleId: id, latitude: number, longitude: number },
    ),
  },
);
export interface ItineraryLeg extends Read<typeof leg> {}

export const itinerary = record(
  { startTime: number, endTime: number },
  {
    /** In złoty. */
    price: number,
    legs: list(leg),
  },
);
export interface Itinerary extends Read<typeof itinerary> {}

export const isTransit = ({ mode }: ItineraryLeg) => ["BUS", "TRAM", "SUBWAY", "RAIL"].includes(mode);
export const isDriven = ({ mode }: ItineraryLeg) => mode === "CAR" || mode === "BICYCLE";

/** The operator is compared too, since vehicles of two operators may have the same number. */
export const vehicleOf = ({ vehicleDescription: rented }: ItineraryLeg, vehicles: readonly SharedVehicle[]) =>
  vehicles.find(
    ({ providerId, providerVehicleId }) =>
      isSame(providerVehicleId, rented?.providerVehicleId) && isSameOperator(providerId, rented?.providerId),
  );

/** Keeps a value from starting a parameter of its own in the address. */
const safe = (value: Id) => String(value).replace(/[%&#]/g, encodeURIComponent);

export const pointOf = ({ coords: { lat, lng } }: LocatedAddress) => `${safe(lat)},${safe(lng)}`;

interface Group {
  filters: keyof Filters;
  parameter: string;
  value: "name" | "title" | "nameFilter";
  /** The message if vehicles are wanted, but none of this group. */
  refusal: AlertKey;
  isFreeWithTransit: boolean;
}

const groups: readonly Group[] = [
  {
    filters: "engineFilters",
    parameter: "fuelTypesAllowed",
    value: "name",
    refusal: "PLANNER_PATH_NO_ENGINES_SELECTED",
    isFreeWithTransit: true,
  },
  {
    filters: "operatorFilters",
    parameter: "providersAllowed",
    value: "title",
    refusal: "PLANNER_PATH_NO_PROVIDERS_SELECTED",
    isFreeWithTransit: true,
  },
  {
    filters: "gearboxFilters",
    parameter: "gearboxesAllowed",
    value: "name",
    refusal: "PLANNER_PATH_NO_GEARBOXES_SELECTED",
    isFreeWithTransit: true,
  },
  {
    filters: "types",
    parameter: "vehicleTypesAllowed",
    value: "nameFilter",
    refusal: "PLANNER_PATH_NO_TYPES_SELECTED",
    isFreeWithTransit: false,
  },
];

/** The filters list public transport as a type of vehicle, though it isn't rented. */
const isBus = ({ name }: FilterItem) => name === "bus";

/** The wanted means of transport. Without filters, only public transport. */
function wantedOf(filters: Filters | undefined) {
  const types = filters?.types.filter(({ selected }) => selected);
  return types
    ? { transit: types.some(isBus), rented: types.some((type) => !isBus(type)) }
    : { transit: true, rented: false };
}

/** The planner's parameters for these filters and this time, or the reason why they can't find anything. */
export function planQuery(
  filters: Filters | undefined,
  leaveAt: number | undefined,
): { query: string; refusal?: undefined } | { query?: undefined; refusal: AlertKey } {
  const wanted = wantedOf(filters);
  let query = "";
  for (const group of filters ? groups : []) {
    const items = filters?.[group.filters] ?? [];
    // Leaving the parameter out allows everything.
    if (items.every(({ selected }) => selected)) continue;
    const chosen = items.filter((item) => item.selected && !isBus(item));
    if (chosen.length === 0 && !(group.isFreeWithTransit && wanted.transit))
      return { refusal: group.refusal };
    for (const item of chosen) query += `&${group.parameter}=${safe(item[group.value] ?? "")}`;
  }
  query += "&maxWalkDistance=4000";
  if (!filters) query += "&transitAllowed=true";
  else if (!wanted.transit) query += "&transitAllowed=false";
  if (!wanted.rented) query += "&rentingAllowed=false";
  if (leaveAt !== undefined) query += `&timestampMillis=${Math.floor(leaveAt / 1000) * 1000}`;
  return { query };
}

/** Leaves out driving a rented car to the bus, and walking all the way where there is an alternative. */
export function keptItineraries(found: readonly Itinerary[], filters: Filters | undefined) {
  const any = ({ legs }: Itinerary, fits: (leg: ItineraryLeg) => boolean) => legs.some(fits);
  const isCar = ({ mode }: ItineraryLeg) => mode === "CAR";
  const kept = found.filter((way) => !any(way, isTransit) || (wantedOf(filters).transit && !any(way, isCar)));
  const riding = kept.filter((way) => any(way, ({ mode }) => mode !== "WALK"));
  return riding.length > 0 ? riding : kept;
}

/** Fastest first; for the same duration, the earlier departure first. */
export const byDuration = (a: Itinerary, b: Itinerary) =>
  a.endTime - a.startTime - (b.endTime - b.startTime) || a.startTime - b.startTime;
