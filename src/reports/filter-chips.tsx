import { useLang } from "@/services/context";
import { FilterChips as Chips } from "@/ui/list/filter-chips";
import { categoryOf, districtOf, type ReportFilter } from "./filter";

export interface FilterProps {
  filter: ReportFilter;
  onFilter: (filter: ReportFilter) => void;
  onClear: () => void;
}

interface Props extends FilterProps {
  /** The map can show the user's own reports only. */
  withOwn?: boolean;
  /** Called with the height of the bar; 0 without chips. */
  onHeight?: (height: number) => void;
}

/** The conditions of the filter, each to be removed. */
export function FilterChips({ filter, onFilter, onClear, withOwn, onHeight }: Props) {
  const { t } = useLang("fillings");
  const category = categoryOf(filter);
  const { filterDateFrom: from, filterDateTo: to } = filter;
  const conditions: [text: string | false | undefined, without: Partial<ReportFilter>][] = [
    [withOwn && filter.ownOnly && t.text("my"), { ownOnly: false }],
    [from && `${t.text("from")}: ${from}`, { filterDateFrom: "" }],
    [to && `${t.text("to")}: ${to}`, { filterDateTo: "" }],
    [filter.filterKeywords, { filterKeywords: "" }],
    [filter.filterDistrict > 0 && districtOf(filter)?.name, { filterDistrict: 0 }],
    [category && t.word("categories", category.title), { filterCategoryId: "" }],
  ];
  const chips = conditions.flatMap(([text, without]) =>
    text
      ? [{ key: String(Object.keys(without)), text, onRemove: () => onFilter({ ...filter, ...without }) }]
      : [],
  );
  return <Chips chips={chips} onClear={onClear} onHeight={onHeight} />;
}
