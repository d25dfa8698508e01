import type { InfiniteData } from "@tanstack/react-query";
import { answers } from "@/services/answers";
import { api } from "@/services/api";
import { filledList, from, list, number, readReply, record } from "@/services/replies";
import { strip_tags } from "@/services/text";
import { isSameId } from "@/services/values";
import { useAnswer, usePages } from "@/ui/answer/use-answer";
import { conditionsOf, orderOf, type ReportFilter } from "./filter";
import { isPlaced, kind, type Report, type ReportOnMap, report, reportOnMap } from "./report";

/** The reports that match the filter, page after page. */
export function useReportList(filter: ReportFilter, my: boolean) {
  const wanted = { my, ...conditionsOf(filter), ...orderOf(filter) };
  return usePages({
    queryKey: ["reports", "list", wanted],
    isPersonal: my,
    ask: (page, options) => api.fillings.getList({ ...wanted, page }, options),
    read: from({ fillings: list(report) }, ({ fillings }) => fillings),
    alerts: ["FILLINGS_LIST_NETWORK_FAILED_ERROR", "FILLINGS_LIST_NETWORK_UKNOWN_ERROR"],
  });
}

/** All reports that have a place. There are many, so a map that is soon opened again shows the same ones. */
export function useReportsOnMap(filter: ReportFilter) {
  const wanted = { my: filter.ownOnly, ...conditionsOf(filter), filterType: "date", filterOrder: "DESC" };
  return useAnswer({
    queryKey: ["reports", "map", wanted],
    staleTime: 5 * 60_000,
    isPersonal: filter.ownOnly,
    ask: (options) => api.fillings.getList({ ...wanted, map: true }, options),
    read: from({ fillings: list(reportOnMap) }, ({ fillings }) => fillings.filter(isPlaced)),
    alerts: ["FILLINGS_MAP_NETWORK_FAILED_ERROR", "FILLINGS_MAP_NETWORK_UKNOWN_ERROR"],
  });
}

/** One report with all its details, of which a list has only some. */
export const useReport = (id: Report["id"]) =>
  useAnswer({
    queryKey: ["report", String(id)],
    ask: (options) => api.fillings.get(id, options),
    read: from({ filling: report }, ({ filling }) => ({ ...filling, text: strip_tags(filling.text) })),
    alerts: ["FILLING_NETWORK_FAILED_ERROR", "FILLING_NETWORK_UKNOWN_ERROR"],
  });

/** The report that the city has under this number: null if there is none, undefined if the city doesn't answer. */
export async function lookUp(id: Report["id"]): Promise<Report | null | undefined> {
  const reply = await api.fillings.get(id, { once: true }).catch(() => undefined);
  return (
    reply &&
    readReply(
      reply,
      from(record({}, { filling: report }), ({ filling }) => filling ?? null),
    )
  );
}

/** The kinds of faults in all categories. */
export const useSubcategories = () =>
  useAnswer({
    queryKey: ["report kinds"],
    staleTime: 60 * 60_000,
    ask: api.fillings.getSubcategories,
    read: filledList(kind),
    alerts: ["FILLING_ADD_CATEGORY_NETWORK_FAILED_ERROR", "FILLING_ADD_CATEGORY_NETWORK_UKNOWN_ERROR"],
  });

/** How many more reports the user may send today. */
export const left = record({}, { left_to_submit: number });

export const useReportsLeft = () =>
  useAnswer({
    queryKey: ["reports", "left"],
    ask: api.fillings.getLeftToSubmit,
    read: left,
    alerts: ["FILLING_ADD_LEFT_NETWORK_FAILED_ERROR", "FILLING_ADD_LEFT_NETWORK_UKNOWN_ERROR"],
  });

/** Call it after a report was sent. */
export const renewReports = () => answers.invalidateQueries({ queryKey: ["reports"] });

/** Call it after a report was deleted. */
export function forgetReport(id: Report["id"]) {
  const others = <One extends ReportOnMap>(reports: One[]) =>
    reports.filter((report) => !isSameId(report.id, id));
  answers.setQueriesData<InfiniteData<Report[]>>(
    { queryKey: ["reports", "list"] },
    (list) => list && { ...list, pages: list.pages.map(others) },
  );
  answers.setQueriesData<ReportOnMap[]>(
    { queryKey: ["reports", "map"] },
    (reports) => reports && others(reports),
  );
  renewReports();
}
