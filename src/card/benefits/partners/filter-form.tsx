import { useState } from "react";
import { StyleSheet } from "react-native";
import { getDiscountTypes, settings } from "@/common";
import { useLang } from "@/services/context";
import { IconDropdown, ThemedDropdown } from "@/ui/dropdown";
import { FilterField, FilterForm } from "@/ui/filter-form";
import { Icon } from "@/ui/icon";
import { TextField } from "@/ui/text-field";
import { partnerCategories } from "./categories";
import { ALL, type PartnerFilter, sorts, TOP_30, withKeyword } from "./filter";

interface Props {
  filter: PartnerFilter;
  onFilter: (filter: PartnerFilter) => void;
  onClear: () => void;
  /** A list can be sorted. */
  canSort: boolean;
}

interface Choice {
  /** The server's word, or nothing for all. */
  word: string;
  value: string;
  icon?: React.ReactElement;
}

/** The filter to be edited. Nothing is filtered anew before the button is pressed; a typed word then joins the others. */
export function PartnerFilterForm({ filter, onFilter, onClear, canSort }: Props) {
  const { t } = useLang("cards");
  const [keyword, setKeyword] = useState("");
  const [edited, setEdited] = useState(filter);
  const all: Choice = { word: "", value: t.text("all") };
  const choicesOf = {
    category: [
      all,
      ...partnerCategories().map(({ title, icon }) => ({
        word: title,
        value: t.word("categories", title),
        icon: <Icon picture={icon} style={styles.icon} />,
      })),
    ],
    discountType: [...getDiscountTypes(), TOP_30].map((type) => ({
      word: type === ALL ? "" : type,
      value: t.word("discount_types", type),
    })),
    sort: sorts.map((sort) => ({ word: sort, value: t.word("sorts", sort) })),
    district: [all, ...settings.partnerDistricts.map((name) => ({ word: name, value: name }))],
  };
  const choice = (field: keyof typeof choicesOf, label: string, itemCount?: number) => {
    const choices: Choice[] = choicesOf[field];
    const Dropdown = field === "category" ? IconDropdown : ThemedDropdown;
    return (
      <FilterField label={label}>
        <Dropdown
          accessibilityLabel={label}
          data={choices.map((entry) => ({ id: entry.word, ...entry }))}
          itemCount={itemCount}
          selected={(choices.find(({ word }) => word === edited[field]) ?? choices[0])?.value}
          onChangeText={(chosen) =>
            setEdited({ ...edited, [field]: choices.find(({ value }) => value === chosen)?.word ?? "" })
          }
        />
      </FilterField>
    );
  };
  return (
    <FilterForm
      onFilter={() => onFilter(withKeyword({ ...edited, keywords: filter.keywords }, keyword))}
      onClear={onClear}
    >
      <TextField placeholder={`${t.text("selftitle")}...`} value={keyword} onChange={setKeyword} />
      {choice("category", t.text("category"))}
      {choice("discountType", t.text("discounts1"))}
      {canSort && choice("sort", t.text("sort"))}
      {choice("district", t.text("district"), canSort ? 4 : 5)}
    </FilterForm>
  );
}

const styles = StyleSheet.create({ icon: { width: 20, height: 20 } });
