import { Common } from "@/common";
import { plainStorage } from "@/platform/storage";

/** Where people live, and where they have been going. */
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
 * What people have entered for themselves, and the phone remembers. That of a guest stays on the phone. What somebody enters
 * while she is signed in takes its place until her session ends.
 */
export const entries = {
  get: async (name: EntryName) =>
    (Common.key && (await plainStorage.get(ofPerson(name)))) || plainStorage.get(name),
  set: (name: EntryName, value: string) => plainStorage.set(Common.key ? ofPerson(name) : name, value),
};

export function forgetEntries() {
  for (const name of names) plainStorage.remove(ofPerson(name));
}
