import { Common } from "@/common";
import { replyData } from "@/services/http";
import type { Filling } from "./filling";
import { conditionsOf, orderOf, type ReportFilter } from "./filter";

/**
 * A page of the reports that the filter lets through, or for the map all of them. Without a proper answer, the part of
 * the message's key that says what went wrong.
 */
export async function loadFillings(
  screen: string,
  filter: ReportFilter,
  own: boolean,
  page: number | "map",
): Promise<Filling[] | "UKNOWN" | "FAILED"> {
  const isMap = page === "map";
  const { filterType, filterOrder } = isMap ? { filterType: "date", filterOrder: "DESC" } : orderOf(filter);
  try {
    const request = Common.API.fillings.getList(
      screen,
      own,
      isMap,
      ...conditionsOf(filter),
      isMap ? false : page,
      filterType,
      filterOrder,
    );
    const fillings = replyData(await request)?.fillings;
    if (!fillings) return "UKNOWN";
    return Array.isArray(fillings) ? fillings : [];
  } catch {
    return "FAILED";
  }
}
