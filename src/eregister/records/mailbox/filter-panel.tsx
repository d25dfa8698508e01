import { Keyboard, ScrollView, StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { AppButton } from "@/ui/button/app-button";
import { today } from "@/ui/calendar";
import { CheckboxRow } from "@/ui/form/checkbox-row";
import { pickDay } from "@/ui/form/date-picker";
import { EDGE } from "@/ui/styles";
import { Text } from "@/ui/text";
import { TextField } from "@/ui/text-field";
import { ChoiceField } from "./choice-field";
import { type End, isoOf, withDay } from "./days";
import { LabelChips } from "./labels";
import type { MessageFilter } from "./messages";
import { useNames } from "./queries";

export type Picker = "labels" | "respondents";

interface Props {
  /** The filter that is being edited. */
  filter: MessageFilter;
  onChange: (filter: MessageFilter) => void;
  /** Opens a page on which several entries can be chosen. */
  onPick: (picker: Picker) => void;
  onApply: (filter: MessageFilter) => void;
}

/** Edits the filter for messages. The list doesn't change before the filter is applied. */
export function FilterPanel({ filter, onChange, onPick, onApply }: Props) {
  const { t } = useLang("edziennik");
  const names = useNames();
  const { labels = [], respondents = [], unread } = filter;
  const correspondents = names(respondents.map((Id) => ({ Id })));
  const apply = (applied: MessageFilter) => () => {
    Keyboard.dismiss();
    onApply(applied);
  };
  const pick = async (end: End) => {
    const day = await pickDay(isoOf(filter[end]) ?? today());
    // Closing the picker clears the date.
    if (day !== false) onChange(withDay(filter, end, day));
  };
  const dateField = (end: End, label: string) => (
    <View style={styles.half}>
      <ChoiceField label={label} icon="common/calendar" onPress={() => pick(end)}>
        {filter[end] && <Text kind="body">{filter[end]}</Text>}
      </ChoiceField>
    </View>
  );
  return (
    <ScrollView contentContainerStyle={styles.panel} keyboardShouldPersistTaps="handled">
      <TextField
        value={filter.key}
        placeholder={t.text("search")}
        onChange={(key) => onChange({ ...filter, key })}
      />
      <ChoiceField label={t.text("labels")} onPress={() => onPick("labels")}>
        {labels.length > 0 && <LabelChips ids={labels} />}
      </ChoiceField>
      <View style={styles.line}>
        {dateField("dateFrom", "Data od")}
        {dateField("dateTo", "Data do")}
      </View>
      <ChoiceField label={t.text("sender")} onPress={() => onPick("respondents")}>
        {correspondents !== "" && <Text kind="body">{correspondents}</Text>}
      </ChoiceField>
      <CheckboxRow
        text={t.text("show_unread")}
        textStyle={styles.unread}
        centerVertical
        getValue={() => Boolean(unread)}
        onPress={() => onChange({ ...filter, unread: !unread })}
      />
      <View style={styles.line}>
        <AppButton mode="framed" text={t.text("clear")} onPress={apply({})} style={styles.button} />
        <AppButton text={t.text("apply")} onPress={apply(filter)} style={styles.button} />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 12, paddingHorizontal: EDGE, paddingBottom: 30 },
  line: { flexDirection: "row", gap: 12 },
  half: { flex: 1 },
  unread: { fontSize: 16, lineHeight: 22 },
  button: { flex: 1, width: "auto" },
});
