import { api } from "@/services/api";
import { useLang } from "@/services/context";
import { counted, filledList, from, list, number, type Read, record, text } from "@/services/replies";
import { useAnswer, usePages } from "@/ui/answer/use-answer";
import { kind } from "./kinds";

/** The kinds of waste, in the app's language if there is a translation. */
export function useKinds() {
  const { wastes } = useLang().lang.text;
  return useAnswer({
    queryKey: ["kinds of waste"],
    staleTime: Number.POSITIVE_INFINITY,
    ask: (options) => api.wastes.getTypes(options),
    read: from({ data: filledList(kind) }, ({ data }, faults) => {
      const translations = "types" in wastes ? list(kind)(wastes.types, faults) : [];
      return data.map((sent) => translations.find(({ id }) => id === sent.id) ?? sent);
    }),
    alerts: ["WASTES_TYPES_NETWORK_FAILED_ERROR", "WASTES_TYPES_NETWORK_UNKNOWN_ERROR"],
  });
}

/** A thing to be thrown away. */
const item = record({ name: text }, { description: text, type_id: number, bin: record({}, { name: text }) });
export interface WasteItem extends Read<typeof item> {}

const PAGE = 10;

/** The things with the searched word in their names, page after page. */
export const useItems = (query: string) =>
  usePages({
    queryKey: ["waste items", query],
    staleTime: Number.POSITIVE_INFINITY,
    keepsPrevious: true,
    // The city counts from 1. Its first page may be short although there is more.
    ask: (page, options) => api.wastes.search({ query, page: page + 1, perPage: PAGE }, options),
    shortPage: (page) => (page === 0 ? 0 : PAGE - 1),
    read: from({ data: list(counted(item)), current_page: number }, ({ data, current_page }) =>
      data.map((one, place) => one && { ...one, id: `${query} ${current_page}.${place}` }),
    ),
    alerts: ["WASTES_SEARCH_NETWORK_FAILED_ERROR", "WASTES_SEARCH_NETWORK_UNKNOWN_ERROR"],
  });
