import { Common } from "@/common";
import { plainStorage } from "@/platform/storage";

/** Home addresses and searched places. */
const names = [
  "TransportCarsSearchHistory",
  "TransportCarsAddressHistory",
  "TransportCarsSearchHomeAddress",
  "TransportCarsSearchWorkAddress",
  "ParkingPlacesSearchHistory",
  "WASTES_SELECTED_AREA_ID",
  "WASTES_SELECTED_BUILDING_TYPE_ID",
] as const;

export type EntryName = (typeof names)[number];

const ofPerson = (name: EntryName) => `${name} of the signed-in person`;

/**
 * Searches and addresses that the phone remembers. Those of a signed-in user are kept apart, and forgotten when the
 * session ends; those of a guest stay.
 */
export const entries = {
  get: async (name: EntryName) =>
    (Common.key && (await plainStorage.get(ofPerson(name)))) || plainStorage.get(name),
  set: (name: EntryName, value: string) => plainStorage.set(Common.key ? ofPerson(name) : name, value),
};

export function forgetEntries() {
  for (const name of names) plainStorage.remove(ofPerson(name));
}
