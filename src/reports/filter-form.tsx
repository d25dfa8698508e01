import { DateTime } from "luxon";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { getFillingsCategories, getFillingsDistrictLayers, getFillingsSorts } from "@/common";
import { useLang } from "@/services/context";
import { Pressable } from "@/ui/button/pressable";
import { Dropdown } from "@/ui/dropdown";
import { CheckboxRow } from "@/ui/form/checkbox-row";
import { pickDay } from "@/ui/form/date-picker";
import { Icon } from "@/ui/icon";
import { FilterField, FilterForm } from "@/ui/list/filter-form";
import { Text } from "@/ui/text";
import { TextField } from "@/ui/text-field";
import { type ReportFilter, withDay } from "./filter";
import type { FilterProps } from "./filter-chips";

interface Props extends FilterProps {
  /** Lists can be sorted, the map can't. */
  enableSorting: boolean;
  /** The map can show the user's own reports only. */
  ownOption: boolean;
}

type Edit = (change: Partial<ReportFilter>) => void;

/** The filter as a form. It takes effect when its button is pressed. */
export function ReportFilterForm({ filter, onFilter, onClear, enableSorting, ownOption }: Props) {
  const { t } = useLang("fillings");
  const [edited, setEdited] = useState(filter);
  const edit: Edit = (change) => setEdited((now) => ({ ...now, ...change }));
  return (
    <FilterForm onFilter={() => onFilter(edited)} onClear={onClear}>
      <TextField
        placeholder={t.text("search")}
        value={edited.filterKeywords}
        onChange={(filterKeywords) => edit({ filterKeywords })}
      />
      <Category edited={edited} edit={edit} />
      {enableSorting && <Sorting edited={edited} edit={edit} />}
      <View style={styles.dates}>
        <Day end="filterDateFrom" label={t.text("date_from")} edited={edited} onPick={setEdited} />
        <Day end="filterDateTo" label={t.text("date_to")} edited={edited} onPick={setEdited} />
      </View>
      <District edited={edited} edit={edit} rows={enableSorting ? 4 : 5} />
      {ownOption && (
        <CheckboxRow
          text={t.text("show_only_own")}
          textStyle={styles.text}
          getValue={() => edited.ownOnly}
          onPress={() => edit({ ownOnly: !edited.ownOnly })}
          style={styles.own}
        />
      )}
    </FilterForm>
  );
}

interface FieldProps {
  edited: ReportFilter;
  edit: Edit;
}

function Category({ edited, edit }: FieldProps) {
  const { t } = useLang("fillings");
  const all = { id: "", title: "", iconPng: undefined };
  const categories = [all, ...getFillingsCategories()];
  return (
    <FilterField label={t.text("category")}>
      <Dropdown
        label={t.text("category")}
        entries={categories}
        textOf={({ title }) => (title ? t.word("categories", title) : t.text("all"))}
        iconOf={({ iconPng }) => iconPng && <Icon picture={iconPng} style={styles.icon} />}
        chosen={categories.find(({ id }) => id === edited.filterCategoryId) ?? all}
        onChoose={({ id }) => edit({ filterCategoryId: id })}
      />
    </FilterField>
  );
}

function Sorting({ edited, edit }: FieldProps) {
  const { t } = useLang("fillings");
  const sorts = getFillingsSorts();
  return (
    <FilterField label={t.text("sort")}>
      <Dropdown
        label={t.text("sort")}
        entries={sorts}
        textOf={(sort) => t.word("sorts", sort)}
        chosen={sorts.find((sort) => sort === edited.filterSort) ?? sorts[0]}
        onChoose={(sort) => edit({ filterSort: sort })}
      />
    </FilterField>
  );
}

function District({ edited, edit, rows }: FieldProps & { rows: number }) {
  const { t } = useLang("fillings");
  const districts = getFillingsDistrictLayers();
  return (
    <FilterField label={t.text("district")}>
      <Dropdown
        label={t.text("district")}
        entries={districts}
        textOf={({ id, name }) => (id ? name : t.text("all"))}
        itemCount={rows}
        chosen={districts.find(({ id }) => id === edited.filterDistrict) ?? districts[0]}
        onChoose={({ id }) => edit({ filterDistrict: id })}
      />
    </FilterField>
  );
}

interface DayProps {
  end: "filterDateFrom" | "filterDateTo";
  label: string;
  edited: ReportFilter;
  onPick: (filter: (now: ReportFilter) => ReportFilter) => void;
}

function Day({ end, label, edited, onPick }: DayProps) {
  const day = edited[end];
  const pick = async () => {
    const picked = await pickDay(day.replaceAll(".", "-") || (DateTime.now().toISODate() ?? ""));
    if (picked === false) return;
    // Closing the calendar without a day removes the old one.
    onPick((now) => withDay(now, end, (picked ?? "").replaceAll("-", ".")));
  };
  return (
    <View style={styles.day}>
      <Text colour="light" style={styles.label}>
        {label}
      </Text>
      <Pressable
        role="button"
        aria-label={`${label}: ${day || "---"}`}
        onPress={pick}
        style={styles.dayField}
      >
        <Text colour="light" style={styles.text}>
          {day || "---"}
        </Text>
        <Icon picture="common/calendar" style={styles.icon} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  label: { marginLeft: 20, fontSize: 13, lineHeight: 17 },
  text: { fontSize: 16, lineHeight: 21 },
  icon: { width: 22, height: 22 },
  dates: { flexDirection: "row", gap: 12, marginBottom: 8 },
  day: { flex: 1 },
  dayField: {
    minHeight: 44,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    marginTop: 8,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: "#667686",
    borderRadius: 20,
  },
  own: { marginTop: 12 },
});
