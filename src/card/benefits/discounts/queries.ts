import { Common } from "@/common";
import { answers } from "@/services/answers";
import { api } from "@/services/api";
import { useLang, useProfile } from "@/services/context";
import { from, list } from "@/services/replies";
import { idsToAsk } from "@/services/stored-ids";
import type { Id } from "@/services/values";
import { useAnswer, usePages } from "@/ui/answer/use-answer";
import { conditionsOf, FAVOURITES, type PartnerFilter } from "../partners/filter";
import { NO_FAVOURITES } from "../partners/queries";
import { type CouponState, coupon } from "./discount";
import { listedDiscount } from "./listed";

const coupons = ["discounts", "coupon"];
const couponKey = (discount: Id) => [...coupons, String(discount)];
// A list that came before a coupon was received still offers it.
answers.setQueryDefaults(coupons, { gcTime: Number.POSITIVE_INFINITY });

/** The discounts that match the filter. The city sends them all on the first page. */
export function useDiscounts(filter: PartnerFilter) {
  const { lang } = useLang();
  const { profile } = useProfile();
  const wanted = conditionsOf(filter);
  const areFavourites = filter.sort === FAVOURITES;
  return usePages({
    queryKey: ["discounts", "list", wanted, areFavourites],
    goodOnReturn: areFavourites ? 0 : 5 * 60_000,
    ask: async (page, options) => {
      const ids = areFavourites ? await idsToAsk("FAVORITES_PARTNERS") : undefined;
      const likedToSortWith = ids === NO_FAVOURITES ? "none" : ids;
      const personId = Common.key && profile ? profile.person_id : undefined;
      const conditions = {
        ...wanted,
        likedToSortWith,
        personId,
        page,
        limit: false,
        lang: lang.title,
      } as const;
      return api.cards.discounts.getList(conditions, options);
    },
    read: from({ discounts: list(listedDiscount) }, ({ discounts }) => discounts),
    onAnswer: () => answers.invalidateQueries({ queryKey: coupons }, { cancelRefetch: false }),
    alerts: ["CARDS_PARTNER_DISCOUNTS_NETWORK_FAILED_ERROR", "CARDS_PARTNER_DISCOUNTS_NETWORK_UKNOWN_ERROR"],
  });
}

/** What the resident can get for a discount. The list of all discounts knows it already. */
export const useCoupon = (benefitId: Id, personId: Id, known?: CouponState) =>
  useAnswer({
    queryKey: couponKey(benefitId),
    known,
    staleTime: 5 * 60_000,
    isPersonal: true,
    ask: (options) => api.cards.discounts.isCouponAvailable({ benefitId, personId }, options),
    read: from(coupon, (state) =>
      state.is_available === undefined && !state.last_coupon_code ? undefined : state,
    ),
    alerts: [
      "CARDS_PARTNER_DISCOUNT_COUPON_NETWORK_FAILED_ERROR",
      "CARDS_PARTNER_DISCOUNT_COUPON_NETWORK_UKNOWN_ERROR",
    ],
  });

/** Shows a coupon that was just received. Answers from before don't have it yet. */
export async function showReceivedCoupon(discount: Id, received: CouponState) {
  for (const queryKey of [["discounts", "list"], couponKey(discount)])
    await answers.cancelQueries({ queryKey });
  answers.setQueryData(couponKey(discount), received);
}
