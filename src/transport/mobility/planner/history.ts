import { plainStorage } from "@/platform/storage";
import { addRecent, getRecent } from "@/services/recent";
import { type Read, record, text } from "@/services/replies";
import { coords, type LocatedAddress, locatedAddress } from "./address";

/** A trip that was searched for. `src` is its start, also after turning the fields around. */
const searched = record({ dstLocation: text, dstCoords: coords }, { srcLocation: text, srcCoords: coords });
export interface PlannerSearchRecord extends Read<typeof searched> {}

const searches = "TransportCarsSearchHistory";
const saved = "TransportCarsAddressHistory";
const homeAddress = "TransportCarsSearchHomeAddress";
const workAddress = "TransportCarsSearchWorkAddress";

export const getSearchHistory = () => getRecent(searches, searched);

/** The addresses that were saved as home or work before. */
export const getAddressHistory = () => getRecent(saved, locatedAddress);

export const addSearchHistory = async (trip: PlannerSearchRecord) =>
  addRecent(searches, trip, await getSearchHistory(), ({ dstLocation }) => dstLocation);

export async function getPresetAddress(isWork: boolean): Promise<LocatedAddress | undefined> {
  const stored = await plainStorage.get(isWork ? workAddress : homeAddress);
  try {
    return locatedAddress(JSON.parse(stored || "{}"), []);
  } catch {
    return undefined;
  }
}

export async function savePresetAddress(place: LocatedAddress, isWork: boolean) {
  await addRecent(saved, place, await getAddressHistory(), ({ address }) => address);
  await plainStorage.set(isWork ? workAddress : homeAddress, JSON.stringify(place));
}
