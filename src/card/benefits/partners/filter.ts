import { getDiscountTypes } from "@/common";
import { partnerCategories } from "./categories";

/** A filter for partners and discounts, in the server's Polish words. Empty means any. */
export interface PartnerFilter {
  keywords: readonly string[];
  category: string;
  discountType: string;
  sort: string;
  district: string;
}

export const noFilter: PartnerFilter = {
  keywords: [],
  category: "",
  discountType: "",
  sort: "",
  district: "",
};

/** The thirty best discounts. Offered as one of the discount sizes, but requested from the server in another way. */
const TOP_30 = "Top 30";
/** The first one means all. */
export const discountTypes = () => ["", ...getDiscountTypes().slice(1), TOP_30];
export const FAVOURITES = "Ulubione";
export const sorts = ["A do Z", "Z do A", FAVOURITES] as const;

export function withKeyword(filter: PartnerFilter, typed: string): PartnerFilter {
  const keyword = typed.trim();
  if (!keyword || filter.keywords.includes(keyword)) return filter;
  return { ...filter, keywords: [...filter.keywords, keyword] };
}

export const categoryIdOf = ({ category }: PartnerFilter) =>
  partnerCategories().find(({ title }) => title === category)?.id;

/** The filter as the server takes it. */
export const conditionsOf = (filter: PartnerFilter) => ({
  query: filter.keywords.join(","),
  discountType: filter.discountType && Math.max(getDiscountTypes().indexOf(filter.discountType), 0),
  top30: filter.discountType === TOP_30,
  order: filter.sort && (filter.sort === "Z do A" ? "name_desc" : "name_asc"),
  district: filter.district,
  category: categoryIdOf(filter),
});
