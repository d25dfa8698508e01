import type { Id } from "../vehicles";

/** A place as the planner knows it: what is typed has no coordinates before the geocoder has found it. */
export interface PlannerAddress {
  address: string;
  coords: { lat: Id; lng: Id } | false;
}

export type LocatedAddress = PlannerAddress & { coords: { lat: Id; lng: Id } };

export const isLocated = (place: PlannerAddress): place is LocatedAddress => Boolean(place.coords);
