import { flag, from, id, list, number, type Read, record, text } from "@/services/replies";
import { row } from "@/services/row";
import type { Id } from "@/services/values";

export type { Id };

/** Numbers may come as texts. */
export const isSame = (a: Id | undefined, b: Id | undefined) =>
  a !== undefined && b !== undefined && String(a) === String(b);

const provider = record(
  {},
  {
    name: text,
    /** Opens the operator's app, or its page in the app store. */
    appAndroidLink: text,
    appAndroidLink2: text,
  },
);
export interface Provider extends Read<typeof provider> {}

/** Fees and prices are in złoty, and shown as they are sent. */
const zone = record(
  {},
  {
    path: list(row(["longitude", "latitude"], { longitude: number, latitude: number })),
    /** 0: a rental may end here; 1: for an extra fee; 2: not at all. */
    type: number,
    name: text,
    initialFee: text,
    finalFee: text,
  },
);
export interface VehicleZone extends Read<typeof zone> {}

/** Without those that can't be drawn. */
export const zones = from(list(zone), (all) => all.filter(({ path }) => path.length > 0));

export type VehicleType = "bycicle-e" | "bycicle" | "car" | "scooter" | "un-pedal-scooter" | "bus";

const fields = {
  providerId: id,
  provider,
  latitude: number,
  longitude: number,
  /** A `VehicleType`. */
  type: text,
  model: text,
  gearbox: text,
  fuelType: text,
  /** In kilometres. */
  range: number,
  rangeBattery: number,
  powerSourcePercentage: number,
  locationName: text,
  plates: text,
  displayIdentifier: text,
  image: text,
  startPrice: text,
  stopPrice: text,
  drivingPrice: text,
  movementPrice: text,
  delayPrice: text,
  kmPrice: text,
  zones,
  /** What follows is only known of a station: a stand with several bikes of one operator. */
  types: list(text),
  cnt: number,
  is_renting: flag,
  is_returning: flag,
  has: record({}, { bycicle: number, "bycicle-e": number }),
  address: text,
  name: text,
  docks: number,
  capacity: number,
};

/** The fields that all vehicles of a source share. */
export const shared = record({}, fields);

/** A vehicle or bike station; or what has changed about one. */
export const vehicle = record(
  /** The operator's number for it. Vehicles of two operators may have the same. */
  { providerVehicleId: id },
  { ...fields, delete: flag },
);
export interface SentVehicle extends Read<typeof vehicle> {}

export interface SharedVehicle extends SentVehicle {
  /** A unique number, for as long as the vehicle is in the fleet. */
  key: number;
  lat: number;
  lng: number;
}

export const placeOf = ({ lat, lng }: SharedVehicle) => ({ latitude: lat, longitude: lng });

/** The operators with rules of their own, by the number that the city gives them. */
export const operators = {
  ecoshare: 11,
  dott: 24,
  mevo: 111,
  mevoStations: 112,
  quick: 2048,
  /** The app has no name for this operator. */
  unnamed: 2049,
  mobility4: 2050,
  blinkee: 2051,
  tier: 2052,
};

const formerNumbers: Record<string, number> = {
  8: operators.blinkee,
  20: operators.unnamed,
  25: operators.quick,
  26: operators.tier,
};

/** The trip planner still uses old numbers for some operators. */
export const operatorOf = (providerId: Id | undefined) =>
  formerNumbers[String(providerId)] ?? Number(providerId);

export const isSameOperator = (a: Id | undefined, b: Id | undefined) => operatorOf(a) === operatorOf(b);

export const isStation = ({ providerId }: SharedVehicle) => operatorOf(providerId) === operators.mevoStations;
