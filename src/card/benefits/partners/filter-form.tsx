import { type ComponentProps, useState } from "react";
import { StyleSheet, View } from "react-native";
import { settings } from "@/common";
import { useLang } from "@/services/context";
import { Dropdown } from "@/ui/dropdown";
import { Icon } from "@/ui/icon";
import { FilterField, FilterForm } from "@/ui/list/filter-form";
import { TextField } from "@/ui/text-field";
import { partnerCategories } from "./categories";
import { discountTypes, type PartnerFilter, sorts, withKeyword } from "./filter";

interface Props {
  filter: PartnerFilter;
  onFilter: (filter: PartnerFilter) => void;
  onClear: () => void;
  /** The list can be sorted, the map can't. */
  canSort: boolean;
}

/**
 * The panel that edits the filter. It applies when the button is pressed; a typed word is then added to the others. The word
 * stays in its field: when it is changed or removed there, it no longer filters.
 */
export function PartnerFilterForm({ filter, onFilter, onClear, canSort }: Props) {
  const { t } = useLang("cards");
  const [keyword, setKeyword] = useState("");
  /** The word that the field has added. */
  const [added, setAdded] = useState("");
  const [edited, setEdited] = useState(filter);
  const categories = partnerCategories();
  /** A choice among words of the server. The empty word means all. */
  const choice = (
    field: "category" | "discountType" | "sort" | "district",
    label: string,
    { textOf, ...offered }: Pick<ComponentProps<typeof Dropdown<string>>, "entries" | "textOf" | "iconOf">,
    itemCount?: number,
  ) => (
    <FilterField label={label}>
      <Dropdown
        {...offered}
        textOf={(word) => (word ? textOf(word) : t.text("all"))}
        label={label}
        itemCount={itemCount}
        chosen={edited[field] || offered.entries[0]}
        onChoose={(word) => setEdited({ ...edited, [field]: word })}
      />
    </FilterField>
  );
  return (
    <FilterForm
      onFilter={() => {
        const keywords = filter.keywords.filter((word) => word !== added);
        onFilter(withKeyword({ ...edited, keywords }, keyword));
        setAdded(keyword.trim());
      }}
      onClear={onClear}
    >
      <FilterField label={t.text("search")}>
        <View style={styles.word}>
          <TextField placeholder={`${t.text("selftitle")}...`} value={keyword} onChange={setKeyword} />
        </View>
      </FilterField>
      {choice("category", t.text("category"), {
        entries: ["", ...categories.map(({ title }) => title)],
        textOf: (word) => t.word("categories", word),
        iconOf(word) {
          const category = categories.find(({ title }) => title === word);
          return category && <Icon picture={category.icon} style={styles.icon} />;
        },
      })}
      {choice("discountType", t.text("discounts1"), {
        entries: discountTypes(),
        textOf: (word) => t.word("discount_types", word),
      })}
      {canSort && choice("sort", t.text("sort"), { entries: sorts, textOf: (word) => t.word("sorts", word) })}
      {choice(
        "district",
        t.text("district"),
        { entries: ["", ...settings.partnerDistricts], textOf: String },
        canSort ? 4 : 5,
      )}
    </FilterForm>
  );
}

const styles = StyleSheet.create({
  icon: { width: 20, height: 20 },
  word: { marginTop: -2 },
});
