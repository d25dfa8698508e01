import { getFillingsCategories, getFillingsDistrictLayers } from "@/common";
import type { ReportConditions } from "@/services/api/fillings";

/** Which reports the map and the lists show, and in which order. An empty value filters nothing. */
export interface ReportFilter {
  filterKeywords: string;
  filterCategoryId: string;
  /** As 2030.01.31, both ends included. */
  filterDateFrom: string;
  filterDateTo: string;
  /** Always the Polish label. */
  filterSort: string;
  filterDistrict: number;
  /** The person's own, on the map. */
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

/** What the server understands of a label. */
export function orderOf({ filterSort }: ReportFilter) {
  const filterType = /typu|status/.exec(filterSort)?.[0].replace("typu", "type") ?? "date";
  return { filterType, filterOrder: filterSort.includes("Malejąco") ? "DESC" : "ASC" };
}

/** What the server is asked for. */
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

/** With one end of the range newly picked, the other one moves along rather than let the range run backwards. */
export function withDay(
  filter: ReportFilter,
  end: "filterDateFrom" | "filterDateTo",
  day: string,
): ReportFilter {
  const changed = { ...filter, [end]: day };
  const { filterDateFrom: from, filterDateTo: to } = changed;
  // Written this way, the later day is the greater text.
  return from && to && from > to ? { ...changed, filterDateFrom: day, filterDateTo: day } : changed;
}
