import { plainStorage, type StoredName } from "@/platform/storage";
import { list, type Reader } from "./replies";
import { listIn } from "./values";

const MOST = 5;

/** What was searched for or saved lately, the newest first. */
export const getRecent = async <Entry>(name: StoredName, entry: Reader<Entry>) =>
  list(entry)(listIn(await plainStorage.get(name)), []);

/** Puts an entry before the `earlier` ones, in place of one with the same name. Returns the entries that are kept. */
export async function addRecent<Entry>(
  name: StoredName,
  entry: Entry,
  earlier: readonly Entry[],
  nameOf: (entry: Entry) => string,
): Promise<Entry[]> {
  const others = earlier.filter((other) => nameOf(other) !== nameOf(entry));
  const kept = [entry, ...others].slice(0, MOST);
  await plainStorage.set(name, JSON.stringify(kept));
  return kept;
}
