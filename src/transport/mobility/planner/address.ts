import type { Id } from "../vehicles";

/** A place of a trip. A typed address has no coordinates until the geocoder has found it. */
export interface PlannerAddress {
  address: string;
  coords: { lat: Id; lng: Id } | false;
}

export type LocatedAddress = PlannerAddress & { coords: { lat: Id; lng: Id } };

export const isLocated = (place: PlannerAddress): place is LocatedAddress => Boolean(place.coords);
