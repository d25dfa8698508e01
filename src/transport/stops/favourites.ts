import { useQuery } from "@tanstack/react-query";
import { plainStorage } from "@/platform/storage";
import { answers, fetchAnswer } from "@/services/answers";
import { list, text } from "@/services/replies";
import { say } from "@/services/say";
import { listIn } from "@/services/values";
import { favouriteStops } from "./queries";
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

/** A favourite that the city no longer has. No list shows it, so the user can't make room by removing it. */
async function goneFrom(ids: string[]) {
  const stops = await fetchAnswer({ ...favouriteStops(ids), isQuiet: true }).catch(() => undefined);
  // An answer without any stop tells nothing about one of them.
  return stops?.length ? ids.find((id) => !stops.some((stop) => favouriteIdOf(stop) === id)) : undefined;
}

export async function toggleFavourite(stop: Known, whenFocused: string) {
  const id = favouriteIdOf(stop);
  if (!id) return;
  const before = storedIn(await plainStorage.get(KEY));
  // Only one makes room: the city may just leave the others out for a day, such as those on a detour.
  const gone = before.length < MOST || before.includes(id) ? undefined : await goneFrom(before);
  await plainStorage.change(KEY, (stored) => {
    const ids = storedIn(stored).filter((other) => other !== gone);
    const others = ids.filter((other) => other !== id);
    if (others.length < ids.length) return JSON.stringify(others);
    if (ids.length < MOST) return JSON.stringify([...ids, id]);
    say("BUS_STOPS_FAVORITES_LIMIT_REACHED", { whenFocused });
    return stored;
  });
  await answers.invalidateQueries({ queryKey: query.queryKey });
}
