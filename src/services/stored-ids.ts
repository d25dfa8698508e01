import { useQuery } from "@tanstack/react-query";
import { secureStorage } from "@/platform/storage";
import { answers } from "./answers";

/** What the phone remembers of what the city publishes: all that was read, and what got a star. */
export type IdList = "READ" | "FAVORITES" | "FAVORITES_EVENTS" | "FAVORITES_ALERTS" | "FAVORITES_PARTNERS";

type Id = string | number;

/** Ids with commas between them, the oldest first. */
const readIds = (text: string | null): string[] => (text ? text.split(",") : []);

const keyOf = (list: IdList) => ["stored ids", list];

/** The ids in the list, also after a change from another screen; nothing before they are read. */
export const useStoredIds = (list: IdList) =>
  useQuery({ queryKey: keyOf(list), queryFn: async () => readIds(await secureStorage.get(list)) }).data;

/** Adds the id at the end, or takes it out. An id that is there already isn't added again. */
export async function setStored(list: IdList, id: Id, isIn: boolean) {
  await secureStorage.change(list, (text) => {
    const ids = readIds(text);
    if (isIn && ids.includes(String(id))) return ids.join(",");
    const others = ids.filter((other) => other !== String(id));
    return [...others, ...(isIn ? [String(id)] : [])].join(",");
  });
  await answers.invalidateQueries({ queryKey: keyOf(list) });
}

/** As the city wants them in a request: none at all would ask it for everything. */
export const idsToAsk = async (list: IdList) => (await secureStorage.get(list)) || "-1";
