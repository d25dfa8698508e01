import type { Path } from "@/transport/section";

export type Id = number | string;

/** Numbers come as texts too. */
export const isSame = (a: Id | undefined, b: Id | undefined) =>
  a !== undefined && b !== undefined && String(a) === String(b);

/** Zero is something too. */
export const isGiven = (value: unknown) => value !== undefined && value !== null && value !== "";

export interface Provider {
  name?: string;
  /** Opens the operator's app, or a page of the app store. */
  appAndroidLink?: string;
  appAndroidLink2?: string;
}

export interface VehicleZone {
  path: Path;
  /** 0: a rental may end here; 1: that costs more; 2: it may not. */
  type: Id;
  name?: string;
  /** In złoty. */
  initialFee?: Id;
  finalFee?: Id;
}

export type VehicleType = "bycicle-e" | "bycicle" | "car" | "scooter" | "un-pedal-scooter" | "bus";

/** What the city sends about something that can be rented. */
export interface SentVehicle {
  /** The operator's own number for it; another operator's vehicle may have the same. */
  providerVehicleId: Id;
  providerId?: Id;
  provider?: Provider;
  latitude: Id;
  longitude: Id;
  type?: VehicleType;
  /** One station offers several. */
  types?: readonly string[];
  /** Some have a number for a name. */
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
  /** Prices in złoty, as they are shown. */
  startPrice?: Id;
  stopPrice?: Id;
  drivingPrice?: Id;
  movementPrice?: Id;
  delayPrice?: Id;
  kmPrice?: Id;
  zones?: readonly VehicleZone[];
}

export interface SharedVehicle extends SentVehicle {
  /** Unlike any other's, for as long as it can be rented. */
  key: number;
  lat: number;
  lng: number;
}

export const placeOf = ({ lat, lng }: SharedVehicle) => ({ latitude: lat, longitude: lng });

/** Where an operator's bikes stand together. */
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

/** The operators that something depends on, by the number that the city gives them. */
export const operators = {
  ecoshare: 11,
  dott: 24,
  mevo: 111,
  mevoStations: 112,
  quick: 2048,
  /** The app knows no name for it. */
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

/** The trip planner still knows some operators by former numbers. */
export const operatorOf = (providerId: Id | undefined) =>
  formerNumbers[String(providerId)] ?? Number(providerId);

export const isSameOperator = (a: Id | undefined, b: Id | undefined) => operatorOf(a) === operatorOf(b);

export const isStation = (vehicle: SharedVehicle): vehicle is BikeStation =>
  operatorOf(vehicle.providerId) === operators.mevoStations;
