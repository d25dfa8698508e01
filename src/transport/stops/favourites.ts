import { useQuery } from "@tanstack/react-query";
import { plainStorage } from "@/platform/storage";
import { answers } from "@/services/answers";
import { list, text } from "@/services/replies";
import { say } from "@/services/say";
import { listIn } from "@/services/values";
import { idsIn } from "./records";

const KEY = "BusStopsFavorites";
const MOST = 10;

const query = {
  queryKey: ["transport", "favourites"],
  queryFn: async () => storedIn(await plainStorage.get(KEY)),
};

const storedIn = (stored: string | null) => [...new Set(list(text)(listIn(stored), []))];

type Known = { native_ids?: string };

/** Favourites are stored by the second of a stop's `native_ids`. A stop without one can't be a favourite. */
export const favouriteIdOf = ({ native_ids }: Known) => idsIn(native_ids)[1];

/** The ids of the favourite stops, stored on this phone; `undefined` until they have been read. */
export const useFavourites = (): readonly string[] | undefined => useQuery(query).data;

export async function toggleFavourite(stop: Known, whenFocused: string) {
  const id = favouriteIdOf(stop);
  if (!id) return;
  await plainStorage.change(KEY, (stored) => {
    const ids = storedIn(stored);
    const others = ids.filter((other) => other !== id);
    if (others.length < ids.length) return JSON.stringify(others);
    if (ids.length < MOST) return JSON.stringify([...ids, id]);
    say("BUS_STOPS_FAVORITES_LIMIT_REACHED", { whenFocused });
    return stored;
  });
  await answers.invalidateQueries({ queryKey: query.queryKey });
}
