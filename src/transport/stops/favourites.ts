import { useSyncExternalStore } from "react";
import { plainStorage } from "@/platform/storage";
import { list, text } from "@/services/replies";
import { say } from "@/services/say";
import { listIn } from "@/services/values";
import { Changes } from "@/ui/changes";
import { idsIn } from "./records";

const KEY = "BusStopsFavorites";
const MOST = 10;

type Known = { native_ids?: string };

/** Favourites are stored by the second of a stop's `native_ids`. A stop without one can't be a favourite. */
export const favouriteIdOf = ({ native_ids }: Known) => idsIn(native_ids)[1];

/** The favourite stops, stored on this phone. */
class Favourites {
  /** `undefined` until they have been read. */
  ids?: readonly string[];
  private reading?: Promise<void>;
  private readonly changes = new Changes();

  subscribe = (listener: () => void) => {
    this.read();
    return this.changes.subscribe(listener);
  };

  read() {
    this.reading ??= plainStorage.get(KEY).then((text) => this.set(storedIn(text)));
    return this.reading;
  }

  private set(ids: readonly string[]) {
    this.ids = ids;
    this.changes.announce();
  }

  async toggle(stop: Known, whenFocused: string) {
    await this.read();
    const { ids = [] } = this;
    const id = favouriteIdOf(stop);
    if (!id) return;
    if (!ids.includes(id) && ids.length >= MOST)
      return say("BUS_STOPS_FAVORITES_LIMIT_REACHED", { whenFocused });
    const isIn = !ids.includes(id);
    const changed = (list: readonly string[]) => [
      ...list.filter((other) => other !== id),
      ...(isIn ? [id] : []),
    ];
    this.set(changed(ids));
    // The storage may hold favourites that couldn't be read at the start.
    await plainStorage.change(KEY, (text) => JSON.stringify(changed(storedIn(text))));
  }
}

const storedIn = (stored: string | null) => [...new Set(list(text)(listIn(stored), []))];

export const favourites = new Favourites();

export const useFavourites = () => useSyncExternalStore(favourites.subscribe, () => favourites.ids);
