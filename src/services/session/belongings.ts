import { personal, plainStorage, type Store, secureStorage } from "@/platform/storage";

/** What people starred and read. The next user would see what isn't named here, nor in `platform/storage/names.ts`. */
const idLists = ["FAVORITES", "FAVORITES_EVENTS", "FAVORITES_ALERTS", "FAVORITES_PARTNERS", "READ"] as const;
const secure = [...idLists, "EDUCATION.readAnnouncements"];

/** Lists of ids: the favourites, and what the user has read. */
export type IdList = (typeof idLists)[number];

/**
 * These names always hold what belongs to the user of the app: a signed-in one, or a guest, who has no id. That of the others
 * is set aside, encrypted, until they are back. Somebody who signs in on this phone for the first time goes on with a copy of
 * what the guest has.
 */
export function handOver(from: string | undefined, to: string | undefined) {
  for (const name of [...personal, ...secure]) {
    const of = (id = "guest") => `${name}.of.${id}`;
    const storage: Store = personal.some((one) => one === name) ? plainStorage : secureStorage;
    storage
      .change(name, async (value) => {
        await (value === null ? secureStorage.remove(of(from)) : secureStorage.set(of(from), value));
        return (await secureStorage.get(of(to))) ?? (to ? value : null);
      })
      .catch(() => {});
  }
}
