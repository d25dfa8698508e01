import { StyleSheet, View } from "react-native";
import { Common } from "@/common";
import type { TextKey } from "@/i18n";
import { useCurrentTheme, useLang } from "@/services/context";
import { Text } from "@/ui/text";
import { Fact, MissingList, mergedGrades, PupilPhoto, SectionTitle, usePupil } from "../pupil";
import { countsOf } from "./grades";

const PARENT = 5;
const kinds: Record<number, TextKey<"edziennik">> = {
  [PARENT]: "account_types.parent",
  8: "account_types.student",
  9: "account_types.guardian",
};

/** Who it is, and through whose account. */
export function PupilHeader() {
  const { t } = useLang("edziennik");
  const { fontColors } = useCurrentTheme().themeStyles;
  const { photo, FirstName, LastName, school, GroupId, ...account } = usePupil().dataset.common.profile;
  const kind = kinds[Number(GroupId)];
  const parent = Number(GroupId) === PARENT ? [account.ParentFirstName, account.ParentLastName] : [];
  const color = { color: fontColors.light };
  return (
    <View style={styles.header}>
      <PupilPhoto photo={photo} size={74} />
      <View ref={Common.occludeView} style={styles.texts}>
        <Text style={[styles.name, color]}>{`${FirstName} ${LastName}`}</Text>
        <Text style={[styles.line, color]}>{school}</Text>
        {kind && <Text style={[styles.line, color]}>{[t.text(kind), ...parent].join(" ")}</Text>}
      </View>
    </View>
  );
}

const frames: Record<number, { night: string; day: string }> = {
  6: { night: "#62FF8E", day: "#4ab869" },
  5: { night: "#48B2FF", day: "#327aae" },
  4: { night: "#FF6EB1", day: "#a54773" },
  3: { night: "#A000D9", day: "#6c0093" },
  2: { night: "#FFEB3A", day: "#a39627" },
  1: { night: "#FF916E", day: "#a35e48" },
};

export function GradeCounts() {
  const { t } = useLang("edziennik");
  const { theme, themeStyles } = useCurrentTheme();
  const { dataset } = usePupil();
  const grades = mergedGrades(dataset);
  if (!grades) return <MissingList alert="EDUCATION_STUDENT_SCORES_NETWORK_UKNNOWN_ERROR" />;
  const counts = dataset.ocenyLibrus?.length ? countsOf(grades) : undefined;
  if (!counts) return null;
  const color = { color: themeStyles.fontColors.light };
  return (
    <>
      <SectionTitle text={t.text("scores_count")} />
      <View style={styles.counts}>
        {counts.map(({ value, count }) => (
          <View key={value} accessible style={[styles.count, { borderColor: frames[value]?.[theme] }]}>
            <Text style={[styles.value, color]}>{value}</Text>
            <Text style={[styles.line, color]}>{`${count} ${t.text("scores")}`}</Text>
          </View>
        ))}
      </View>
    </>
  );
}

export function BehaviourGrades() {
  const { t } = useLang("edziennik");
  const { fontColors, shapes } = useCurrentTheme().themeStyles;
  const { zachowanie } = usePupil().dataset;
  if (!zachowanie) return <MissingList alert="EDUCATION_STUDENT_INFO_NETWORK_UKNNOWN_ERROR" />;
  if (Array.isArray(zachowanie)) return null;
  const color = { color: fontColors.light };
  return (
    <>
      <SectionTitle text={t.text("behavior")} />
      <View style={styles.behaviour}>
        <View style={[styles.final, { borderColor: shapes.blueBorderColor }]}>
          <Text style={[styles.symbol, color]}>{zachowanie.symbolKon || "—"}</Text>
          <Text style={[styles.caption, color]}>{t.text("score_final")}</Text>
        </View>
        <View style={styles.others}>
          <Fact label={t.text("est_periodic")} text={zachowanie.symbolPrzewOkr || "-"} />
          <Fact label={t.text("periodic")} text={zachowanie.symbolOkr || "-"} />
          <Fact label={t.text("est_final")} text={zachowanie.symbolPrzewKon || "-"} />
        </View>
      </View>
    </>
  );
}

const months = ["I", "II", "III", "IV", "V", "VI", "VII", "VIII", "IX", "X", "XI", "XII"];
const TRACK = 150;

/** How much homework is due in each month, of whichever year. */
export function HomeworkByMonth() {
  const { fontColors, buttonColors, shapes } = useCurrentTheme().themeStyles;
  const { praceDomowe } = usePupil().dataset;
  if (!praceDomowe) return <MissingList alert="EDUCATION_STUDENT_HOMEWORKS_NETWORK_UKNNOWN_ERROR" />;
  const due = Array.isArray(praceDomowe) ? praceDomowe.map(({ termin }) => Number(termin.slice(5, 7))) : [];
  const counts = months.map((_, index) => due.filter((month) => month === index + 1).length);
  const most = Math.max(...counts, 1);
  const color = { color: fontColors.light };
  return (
    <View style={styles.chart}>
      {months.map((month, index) => {
        const count = counts[index] ?? 0;
        return (
          <View key={month} accessible aria-label={`${month}: ${count}`} style={styles.column}>
            <View style={[styles.track, { backgroundColor: shapes.semitransparentBorder }]}>
              <Text style={[styles.caption, color]}>{count}</Text>
              <View
                style={[
                  styles.bar,
                  { height: (count / most) * (TRACK - 24), backgroundColor: buttonColors.icons },
                ]}
              />
            </View>
            <Text style={[styles.caption, color]}>{month}</Text>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: "row", alignItems: "center", gap: 16 },
  texts: { flex: 1 },
  name: { fontSize: 20, lineHeight: 26 },
  line: { fontSize: 14, lineHeight: 19 },
  counts: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between", rowGap: 12 },
  count: { width: "31%", alignItems: "center", paddingVertical: 14, borderWidth: 2, borderRadius: 12 },
  value: { fontSize: 32, lineHeight: 40 },
  behaviour: { flexDirection: "row", gap: 20 },
  final: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    padding: 10,
    borderWidth: 1,
    borderRadius: 12,
  },
  symbol: { fontSize: 22, lineHeight: 30, textAlign: "center" },
  others: { flex: 1, gap: 10 },
  caption: { fontSize: 12, lineHeight: 17, textAlign: "center" },
  chart: { flexDirection: "row", justifyContent: "space-between" },
  column: { alignItems: "center", gap: 4 },
  track: { width: 20, height: TRACK, justifyContent: "flex-end", borderRadius: 10, overflow: "hidden" },
  bar: { width: 20, borderRadius: 10 },
});
