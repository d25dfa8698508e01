import { plainStorage } from "@/platform/storage";
import { addRecent, getRecent } from "@/services/recent";
import { isLocated, type LocatedAddress, type PlannerAddress } from "./address";

/** A trip that was searched for. `src` is its start, also after turning the fields around. */
export interface PlannerSearchRecord {
  srcLocation: string;
  srcCoords: PlannerAddress["coords"];
  dstLocation: string;
  dstCoords: PlannerAddress["coords"];
}

const searches = "TransportCarsSearchHistory";
const saved = "TransportCarsAddressHistory";
const homeAddress = "TransportCarsSearchHomeAddress";
const workAddress = "TransportCarsSearchWorkAddress";

export const getSearchHistory = () =>
  getRecent<PlannerSearchRecord>(searches, ({ dstLocation, dstCoords }) => dstLocation && dstCoords);

/** The addresses that were saved as home or work before. */
export const getAddressHistory = () =>
  getRecent<LocatedAddress>(saved, ({ address, coords }) => address && coords);

export const addSearchHistory = async (trip: PlannerSearchRecord) =>
  addRecent(searches, trip, await getSearchHistory(), ({ dstLocation }) => dstLocation);

export async function getPresetAddress(isWork: boolean): Promise<LocatedAddress | undefined> {
  const stored = await plainStorage.get(isWork ? workAddress : homeAddress);
  try {
    const { address, coords }: PlannerAddress = JSON.parse(stored || "{}");
    const place = { address, coords };
    return address && isLocated(place) ? place : undefined;
  } catch {
    return undefined;
  }
}

export async function savePresetAddress(place: LocatedAddress, isWork: boolean) {
  await addRecent(saved, place, await getAddressHistory(), ({ address }) => address);
  await plainStorage.set(isWork ? workAddress : homeAddress, JSON.stringify(place));
}
