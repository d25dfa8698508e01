import { id, type Read, record, text } from "@/services/replies";
import type { Id } from "../vehicles";

/** A place of a trip. A typed address has no coordinates until the geocoder has found it. */
export interface PlannerAddress {
  address: string;
  coords: { lat: Id; lng: Id } | false;
}

export const coords = record({ lat: id, lng: id });

export const locatedAddress = record({ address: text, coords });
export interface LocatedAddress extends Read<typeof locatedAddress> {}

export const isLocated = (place: PlannerAddress): place is LocatedAddress => Boolean(place.coords);
