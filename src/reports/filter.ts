import { getFillingsCategories, getFillingsDistrictLayers } from "@/common";
import type { ReportConditions } from "@/services/api/fillings";

/** Which reports the map and the lists show, and in which order. Empty values don't filter. */
export interface ReportFilter {
  filterKeywords: string;
  filterCategoryId: string;
  /** As 2030.01.31, both ends included. */
  filterDateFrom: string;
  filterDateTo: string;
  /** Always the Polish label. */
  filterSort: string;
  filterDistrict: number;
  /** Only the user's own reports; for the map. */
  ownOnly: boolean;
}

export const atFirst: ReportFilter = {
  filterKeywords: "",
  filterCategoryId: "",
  filterDateFrom: "",
  filterDateTo: "",
  filterSort: "Wg. daty, Malejąco",
  filterDistrict: 0,
  ownOnly: false,
};

/** The order, as the server names it. */
export function orderOf({ filterSort }: ReportFilter) {
  const filterType = /typu|status/.exec(filterSort)?.[0].replace("typu", "type") ?? "date";
  return { filterType, filterOrder: filterSort.includes("Malejąco") ? "DESC" : "ASC" };
}

/** The conditions, as the server names them. */
export const conditionsOf = (filter: ReportFilter): ReportConditions => ({
  category: filter.filterCategoryId,
  dateFrom: filter.filterDateFrom.replaceAll(".", "-"),
  dateTo: filter.filterDateTo.replaceAll(".", "-"),
  query: filter.filterKeywords.trim(),
  district: filter.filterDistrict,
});

export const categoryOf = ({ filterCategoryId }: ReportFilter) =>
  getFillingsCategories().find(({ id }) => id === filterCategoryId);

export const districtOf = ({ filterDistrict }: ReportFilter) =>
  getFillingsDistrictLayers().find(({ id }) => id === filterDistrict);

/** The filter with a new day at one end. If the range would run backwards, the other end moves along. */
export function withDay(
  filter: ReportFilter,
  end: "filterDateFrom" | "filterDateTo",
  day: string,
): ReportFilter {
  const changed = { ...filter, [end]: day };
  const { filterDateFrom: from, filterDateTo: to } = changed;
  // In this form, days can be compared as texts.
  return from && to && from > to ? { ...changed, filterDateFrom: day, filterDateTo: day } : changed;
}
