import { Common } from "@/common";
import { api } from "@/services/api";
import { idsToAsk } from "@/services/stored-ids";
import { useAnswer, usePages } from "@/ui/answer/use-answer";
import { conditionsOf, FAVOURITES, type PartnerFilter } from "./filter";
import { partnerOf, type SentPartner } from "./partner";

const PAGE = 10;
/** What `idsToAsk` gives when nothing has a star. */
export const NO_FAVOURITES = "-1";

const partnersIn = ({ partners }: { partners?: SentPartner[] }) => partners?.map(partnerOf);

/** The partners that the filter lets through, page after page; or only those with a star. */
export function usePartnerList(filter: PartnerFilter, onlyFavourites = false) {
  const wanted = conditionsOf(onlyFavourites ? { ...filter, sort: FAVOURITES } : filter);
  const areFavouritesFirst = onlyFavourites || filter.sort === FAVOURITES;
  return usePages({
    queryKey: ["partners", "list", wanted, areFavouritesFirst, onlyFavourites],
    // A partner that was opened may have got a star.
    goodOnReturn: areFavouritesFirst ? 0 : 5 * 60_000,
    ask: async (page, options) => {
      const ids = areFavouritesFirst ? await idsToAsk("FAVORITES_PARTNERS") : undefined;
      const likedToSortWith = ids === NO_FAVOURITES && !onlyFavourites ? undefined : ids;
      return api.cards.getPartners({ ...wanted, likedToSortWith, page, limit: PAGE }, options);
    },
    shortPage: PAGE - 1,
    read: partnersIn,
    alerts: ["CARDS_PARTNERS_NETWORK_FAILED_ERROR", "CARDS_PARTNERS_NETWORK_UKNOWN_ERROR"],
  });
}

/** All at once, of every category: the map leaves out what isn't wanted. */
export function usePartnersOnMap(filter: PartnerFilter) {
  const wanted = { ...conditionsOf(filter), order: undefined, category: undefined };
  return useAnswer({
    queryKey: ["partners", "map", wanted],
    staleTime: 5 * 60_000,
    ask: (options) => api.cards.getPartners({ ...wanted, limit: 0 }, options),
    read: partnersIn,
    alerts: ["CARDS_PARTNERS_FOR_MAP_NETWORK_FAILED_ERROR", "CARDS_PARTNERS_FOR_MAP_NETWORK_UKNOWN_ERROR"],
  });
}

/** All that a partner says of itself. */
export const usePartner = (id: SentPartner["id"], lang: string) =>
  useAnswer({
    queryKey: ["partner", String(id)],
    ask: (options) => api.cards.getPartner({ partnerId: id, lang }, options),
    read: ({ partner: [sent] = [] }: { partner?: SentPartner[] }) => {
      if (!sent) return;
      Common.logEvent?.("Partner Open", { id: sent.id, name: sent.name });
      return partnerOf(sent);
    },
    alerts: ["CARDS_PARTNER_NETWORK_FAILED_ERROR", "CARDS_PARTNER_NETWORK_UKNNOWN_ERROR"],
  });
