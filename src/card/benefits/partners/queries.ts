import { Common } from "@/common";
import { api } from "@/services/api";
import { counted, from, list } from "@/services/replies";
import { idsToAsk } from "@/services/stored-ids";
import { useAnswer, usePages } from "@/ui/answer/use-answer";
import { conditionsOf, FAVOURITES, type PartnerFilter } from "./filter";
import { type PartnerRecord, partner } from "./partner";

const PAGE = 10;
/** What `idsToAsk` gives when there are no favourites. */
export const NO_FAVOURITES = "-1";

/** The partners that match the filter, page after page; or only the favourites. */
export function usePartnerList(filter: PartnerFilter, onlyFavourites = false) {
  const wanted = conditionsOf(onlyFavourites ? { ...filter, sort: FAVOURITES } : filter);
  const areFavouritesFirst = onlyFavourites || filter.sort === FAVOURITES;
  return usePages({
    queryKey: ["partners", "list", wanted, areFavouritesFirst, onlyFavourites],
    // A star may have been added on the page of a partner.
    goodOnReturn: areFavouritesFirst ? 0 : 5 * 60_000,
    ask: async (page, options) => {
      const ids = areFavouritesFirst ? await idsToAsk("FAVORITES_PARTNERS") : undefined;
      const likedToSortWith = ids === NO_FAVOURITES && !onlyFavourites ? undefined : ids;
      return api.cards.getPartners({ ...wanted, likedToSortWith, page, limit: PAGE }, options);
    },
    shortPage: PAGE - 1,
    read: from({ partners: list(counted(partner)) }, ({ partners }) => partners),
    alerts: ["CARDS_PARTNERS_NETWORK_FAILED_ERROR", "CARDS_PARTNERS_NETWORK_UKNOWN_ERROR"],
  });
}

/** All partners at once, of every category. The map filters them by category itself. */
export function usePartnersOnMap(filter: PartnerFilter) {
  const wanted = { ...conditionsOf(filter), order: undefined, category: undefined };
  return useAnswer({
    queryKey: ["partners", "map", wanted],
    staleTime: 5 * 60_000,
    ask: (options) => api.cards.getPartners({ ...wanted, limit: 0 }, options),
    read: from({ partners: list(partner) }, ({ partners }) => partners),
    alerts: ["CARDS_PARTNERS_FOR_MAP_NETWORK_FAILED_ERROR", "CARDS_PARTNERS_FOR_MAP_NETWORK_UKNOWN_ERROR"],
  });
}

/** The full record of a partner. */
export const usePartner = (id: PartnerRecord["id"], lang: string) =>
  useAnswer({
    queryKey: ["partner", String(id)],
    ask: (options) => api.cards.getPartner({ partnerId: id, lang }, options),
    read: from({ partner: list(partner) }, ({ partner: [found] }) => found),
    onAnswer: ({ id, name }: PartnerRecord) => Common.logEvent?.("Partner Open", { id, name }),
    alerts: ["CARDS_PARTNER_NETWORK_FAILED_ERROR", "CARDS_PARTNER_NETWORK_UKNNOWN_ERROR"],
  });
