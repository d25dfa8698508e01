import { personal, plainStorage, secureStorage } from "@/platform/storage";

/**
 * The names in `personal` always hold what belongs to the user of the app: a signed-in one, or a guest, who has no id. That of
 * the others is set aside, encrypted, until they are back. Somebody who signs in on this phone for the first time goes on with a
 * copy of what the guest has.
 */
export function handOver(from: string | undefined, to: string | undefined) {
  const storages = [
    [plainStorage, personal.plain],
    [secureStorage, personal.secure],
  ] as const;
  for (const [storage, names] of storages)
    for (const name of names) {
      const of = (id = "guest") => `${name}.of.${id}` as const;
      storage
        .change(name, async (value) => {
          await (value === null ? secureStorage.remove(of(from)) : secureStorage.set(of(from), value));
          return (await secureStorage.get(of(to))) ?? (to ? value : null);
        })
        .catch(() => {});
    }
}
