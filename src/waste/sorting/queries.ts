import { api } from "@/services/api";
import { useLang } from "@/services/context";
import { isSameId } from "@/services/values";
import { useAnswer, usePages } from "@/ui/answer/use-answer";
import { type Kind, kindOf, type SentKind } from "./kinds";

/** The kinds of waste, in the app's language if there is a translation. */
export function useKinds() {
  const { wastes } = useLang().lang.text;
  const translations = "types" in wastes ? (wastes.types as readonly SentKind[]) : [];
  return useAnswer({
    queryKey: ["kinds of waste"],
    staleTime: Number.POSITIVE_INFINITY,
    ask: (options) => api.wastes.getTypes(options),
    read: ({ data = [] }: { data?: SentKind[] }): Kind[] | undefined => {
      if (data.length === 0) return;
      try {
        return data.map((sent) => kindOf(translations.find(({ id }) => isSameId(id, sent.id)) ?? sent));
      } catch {
        throw new Error("WASTES_TYPES_NETWORK_FAILED_ERROR");
      }
    },
    alerts: ["WASTES_TYPES_NETWORK_FAILED_ERROR", "WASTES_TYPES_NETWORK_UNKNOWN_ERROR"],
  });
}

/** A thing to be thrown away. */
export interface SentItem {
  name: string;
  description: string;
  type_id: number;
  bin: { name: string };
}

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
    read: ({ data, current_page }: { data?: SentItem[]; current_page?: number }) =>
      current_page
        ? data?.map((item, place) => ({ ...item, id: `${query} ${current_page}.${place}` }))
        : undefined,
    alerts: ["WASTES_SEARCH_NETWORK_FAILED_ERROR", "WASTES_SEARCH_NETWORK_UNKNOWN_ERROR"],
  });
