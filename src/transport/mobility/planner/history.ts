import { type EntryName, entries } from "@/services/session";
import { isLocated, type LocatedAddress, type PlannerAddress } from "./address";

/** A trip that was searched for. `src` is its start, also after turning the fields around. */
export interface PlannerSearchRecord {
  srcLocation: string;
  srcCoords: PlannerAddress["coords"];
  dstLocation: string;
  dstCoords: PlannerAddress["coords"];
}

const MOST = 5;
const searches = "TransportCarsSearchHistory";
const saved = "TransportCarsAddressHistory";
const homeAddress = "TransportCarsSearchHomeAddress";
const workAddress = "TransportCarsSearchWorkAddress";

async function stored<Value>(key: EntryName): Promise<Partial<Value> | undefined> {
  try {
    return JSON.parse((await entries.get(key)) || "null") ?? undefined;
  } catch {
    return undefined;
  }
}

const store = (key: EntryName, value: unknown) => entries.set(key, JSON.stringify(value));

async function listIn<Entry>(key: EntryName, isUsable: (entry: Partial<Entry>) => unknown): Promise<Entry[]> {
  const list = await stored<unknown>(key);
  return Array.isArray(list) ? list.filter((entry) => entry && isUsable(entry)) : [];
}

export const getSearchHistory = () =>
  listIn<PlannerSearchRecord>(searches, ({ dstLocation, dstCoords }) => dstLocation && dstCoords);

/** The addresses that were saved as home or work before. */
export const getAddressHistory = () =>
  listIn<LocatedAddress>(saved, ({ address, coords }) => address && coords);

export const addSearchHistory = async (trip: PlannerSearchRecord) =>
  store(
    searches,
    withFirst(trip, await getSearchHistory(), ({ dstLocation }) => dstLocation),
  );

const withFirst = <Entry>(first: Entry, others: readonly Entry[], nameOf: (entry: Entry) => string) =>
  [first, ...others.filter((other) => nameOf(other) !== nameOf(first))].slice(0, MOST);

export async function getPresetAddress(isWork: boolean): Promise<LocatedAddress | undefined> {
  const { address = "", coords = false } =
    (await stored<PlannerAddress>(isWork ? workAddress : homeAddress)) ?? {};
  const place = { address, coords };
  return address && isLocated(place) ? place : undefined;
}

export async function savePresetAddress(place: LocatedAddress, isWork: boolean) {
  await store(
    saved,
    withFirst(place, await getAddressHistory(), ({ address }) => address),
  );
  await store(isWork ? workAddress : homeAddress, place);
}
