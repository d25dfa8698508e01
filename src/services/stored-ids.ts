import { useQuery } from "@tanstack/react-query";
import { type IdList, secureStorage } from "@/platform/storage";
import { answers } from "./answers";

type Id = string | number;

/** They are stored with commas between them, the oldest first. */
const readIds = (text: string | null): string[] => (text ? text.split(",") : []);

const keyOf = (list: IdList) => ["stored ids", list];

/** The ids in the list, kept up to date; undefined until they are read. */
export const useStoredIds = (list: IdList) =>
  useQuery({ queryKey: keyOf(list), queryFn: async () => readIds(await secureStorage.get(list)) }).data;

/** Adds the id at the end, or removes it. An id that is there already keeps its place. */
export async function setStored(list: IdList, id: Id, isIn: boolean) {
  await secureStorage.change(list, (text) => {
    const ids = readIds(text);
    if (isIn && ids.includes(String(id))) return ids.join(",");
    const others = ids.filter((other) => other !== String(id));
    return [...others, ...(isIn ? [String(id)] : [])].join(",");
  });
  await answers.invalidateQueries({ queryKey: keyOf(list) });
}

/** The ids for a request. An empty list would ask the city for everything, so it is sent as -1. */
export const idsToAsk = async (list: IdList) => (await secureStorage.get(list)) || "-1";
