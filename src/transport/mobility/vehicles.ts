import type { Path } from "@/transport/section";

export type Id = number | string;

/** Numbers may come as texts. */
export const isSame = (a: Id | undefined, b: Id | undefined) =>
  a !== undefined && b !== undefined && String(a) === String(b);

/** Zero counts as a value. */
export const isGiven = (value: unknown) => value !== undefined && value !== null && value !== "";

export interface Provider {
  name?: string;
  /** Opens the operator's app, or its page in the app store. */
  appAndroidLink?: string;
  appAndroidLink2?: string;
}

export interface VehicleZone {
  path: Path;
  /** 0: a rental may end here; 1: for an extra fee; 2: not at all. */
  type: Id;
  name?: string;
  /** In złoty. */
  initialFee?: Id;
  finalFee?: Id;
}

export type VehicleType = "bycicle-e" | "bycicle" | "car" | "scooter" | "un-pedal-scooter" | "bus";

/** A vehicle or bike station, as the city sends it. */
export interface SentVehicle {
  /** The operator's number for it. Vehicles of two operators may have the same. */
  providerVehicleId: Id;
  providerId?: Id;
  provider?: Provider;
  latitude: Id;
  longitude: Id;
  type?: VehicleType;
  /** Only a station has several. */
  types?: readonly string[];
  /** The name of some models is a number. */
  model?: Id;
  gearbox?: string;
  fuelType?: string;
  /** In kilometres. */
  range?: Id;
  rangeBattery?: Id;
  powerSourcePercentage?: Id;
  locationName?: string;
  plates?: string;
  displayIdentifier?: string;
  image?: string;
  /** In złoty, as they are shown. */
  startPrice?: Id;
  stopPrice?: Id;
  drivingPrice?: Id;
  movementPrice?: Id;
  delayPrice?: Id;
  kmPrice?: Id;
  zones?: readonly VehicleZone[];
}

export interface SharedVehicle extends SentVehicle {
  /** A unique number, for as long as the vehicle is in the fleet. */
  key: number;
  lat: number;
  lng: number;
}

export const placeOf = ({ lat, lng }: SharedVehicle) => ({ latitude: lat, longitude: lng });

/** A stand with several bikes of one operator. */
export interface BikeStation extends SharedVehicle {
  cnt?: Id;
  is_renting?: unknown;
  is_returning?: unknown;
  has?: { bycicle?: Id; "bycicle-e"?: Id };
  address?: string;
  name?: string;
  docks?: Id;
  capacity?: Id;
}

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

export const isStation = (vehicle: SharedVehicle): vehicle is BikeStation =>
  operatorOf(vehicle.providerId) === operators.mevoStations;
