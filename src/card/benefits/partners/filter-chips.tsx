import { useLang } from "@/services/context";
import { FilterChips } from "@/ui/list/filter-chips";
import type { PartnerFilter } from "./filter";

interface Props {
  filter: PartnerFilter;
  onFilter: (filter: PartnerFilter) => void;
  onClear: () => void;
  /** Gets the height of the bar: 0 without a filter. */
  onHeight?: (height: number) => void;
}

/** One chip for each condition of the filter. A tap removes it. */
export function PartnerFilterChips({ filter, onFilter, ...bar }: Props) {
  const { t } = useLang("cards");
  const { keywords, category, discountType, district } = filter;
  const chip = (text: string, key: string, without: Partial<PartnerFilter>) =>
    text ? [{ key, text, onRemove: () => onFilter({ ...filter, ...without }) }] : [];
  const chips = [
    ...keywords.flatMap((word) =>
      chip(word, `word ${word}`, { keywords: keywords.filter((other) => other !== word) }),
    ),
    ...chip(t.word("categories", category), "category", { category: "" }),
    ...chip(t.word("discount_types", discountType), "discountType", { discountType: "" }),
    ...chip(district, "district", { district: "" }),
  ];
  return <FilterChips chips={chips} {...bar} />;
}
