import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { capitalize } from "@/services/text";
import { toggled } from "@/services/values";
import { Pressable } from "@/ui/button/pressable";
import { CheckboxRow } from "@/ui/form/checkbox-row";
import { Text } from "@/ui/text";
import type { Absence } from "../../pupil";
import { TimeBadge } from "../time-badge";
import { LessonDisc } from "./absence-card";
import { isExcusable } from "./attendance";

interface Props {
  /** The absences of one day. */
  absences: readonly Absence[];
  chosen: readonly Absence[];
  onChange: (chosen: readonly Absence[]) => void;
}

/** Chooses which lessons of a day to excuse. Lessons that need no excuse can't be chosen. */
export function LessonPicker({ absences, chosen, onChange }: Props) {
  const { t } = useLang("edziennik");
  const excusable = absences.filter(isExcusable);
  const isAll = chosen.length === excusable.length;
  return (
    <View>
      <Text kind="heading" style={styles.heading}>
        {t.text("select_position_to_judge")}
      </Text>
      <CheckboxRow
        text={t.text("all_lessons")}
        textStyle={styles.all}
        centerVertical
        getValue={() => isAll}
        onPress={() => onChange(isAll ? [] : excusable)}
      />
      {absences.map((absence) => {
        const toggle = () => onChange(toggled(chosen, absence));
        const disabled = !isExcusable(absence);
        return (
          <CheckboxRow
            key={absence.id}
            text={`${t.text("lesson")} ${absence.lessonNo ?? "-"}, ${capitalize(absence.type)}, ${absence.time}`}
            disabled={disabled}
            centerVertical
            getValue={() => chosen.includes(absence)}
            onPress={toggle}
            touchableText={
              <Pressable aria-hidden tabIndex={-1} disabled={disabled} onPress={toggle} style={styles.row}>
                <LessonDisc absence={absence} />
                <View style={styles.texts}>
                  <Text kind="body">{capitalize(absence.type)}</Text>
                  <TimeBadge text={absence.time} />
                </View>
              </Pressable>
            }
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { marginBottom: 14 },
  row: { flex: 1, minHeight: 44, flexDirection: "row", alignItems: "center", gap: 10 },
  all: { fontSize: 16, lineHeight: 22 },
  texts: {
    flex: 1,
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "space-between",
    columnGap: 10,
  },
});
