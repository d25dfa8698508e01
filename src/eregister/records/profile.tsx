import { StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { Private } from "@/ui/private";
import { Text } from "@/ui/text";
import {
  Fact,
  fullName,
  kindOf,
  lacksGrades,
  MissingList,
  mergedGrades,
  PupilPhoto,
  SectionTitle,
  usePupil,
} from "../pupil";
import { countsOf } from "./grades";

const PARENT = 5;

/** Who it is, and through whose account. */
export function PupilHeader() {
  const { t } = useLang("edziennik");
  const { profile } = usePupil().dataset.common;
  const { photo, school, GroupId, ParentFirstName, ParentLastName } = profile;
  const kind = kindOf(profile);
  const parent = Number(GroupId) === PARENT ? [ParentFirstName, ParentLastName] : [];
  return (
    <View style={styles.header}>
      <PupilPhoto photo={photo} size={74} />
      <Private style={styles.texts}>
        <Text kind="heading">{fullName(profile)}</Text>
        <Text kind="small">{school}</Text>
        {kind && <Text kind="small">{[t.text(kind), ...parent].join(" ")}</Text>}
      </Private>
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
  const { theme } = useCurrentTheme();
  const { dataset } = usePupil();
  if (lacksGrades(dataset)) return <MissingList alert="EDUCATION_STUDENT_SCORES_NETWORK_UKNNOWN_ERROR" />;
  const counts = dataset.ocenyLibrus?.length ? countsOf(mergedGrades(dataset)) : undefined;
  if (!counts) return null;
  return (
    <>
      <SectionTitle text={t.text("scores_count")} />
      <View style={styles.counts}>
        {counts.map(({ value, count }) => (
          <View key={value} accessible style={[styles.count, { borderColor: frames[value]?.[theme] }]}>
            <Text kind="title" role="none">
              {value}
            </Text>
            <Text kind="small">{`${count} ${t.text("scores")}`}</Text>
          </View>
        ))}
      </View>
    </>
  );
}

export function BehaviourGrades() {
  const { t } = useLang("edziennik");
  const { blueBorderColor } = useCurrentTheme().themeStyles.shapes;
  const { zachowanie } = usePupil().dataset;
  if (!zachowanie) return <MissingList alert="EDUCATION_STUDENT_INFO_NETWORK_UKNNOWN_ERROR" />;
  if (Array.isArray(zachowanie)) return null;
  return (
    <>
      <SectionTitle text={t.text("behavior")} />
      <View style={styles.behaviour}>
        <View style={[styles.final, { borderColor: blueBorderColor }]}>
          <Text kind="heading" role="none" style={styles.caption}>
            {zachowanie.symbolKon || "—"}
          </Text>
          <Text kind="small" style={styles.caption}>
            {t.text("score_final")}
          </Text>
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
  const { buttonColors, shapes } = useCurrentTheme().themeStyles;
  const { praceDomowe } = usePupil().dataset;
  if (!praceDomowe) return <MissingList alert="EDUCATION_STUDENT_HOMEWORKS_NETWORK_UKNNOWN_ERROR" />;
  const due = Array.isArray(praceDomowe) ? praceDomowe.map(({ termin }) => Number(termin.slice(5, 7))) : [];
  const counts = months.map((_, index) => due.filter((month) => month === index + 1).length);
  const most = Math.max(...counts, 1);
  return (
    <View style={styles.chart}>
      {months.map((month, index) => {
        const count = counts[index] ?? 0;
        return (
          <View key={month} accessible aria-label={`${month}: ${count}`} style={styles.column}>
            <View style={[styles.track, { backgroundColor: shapes.semitransparentBorder }]}>
              <Text kind="small" style={styles.caption}>
                {count}
              </Text>
              <View
                style={[
                  styles.bar,
                  { height: (count / most) * (TRACK - 24), backgroundColor: buttonColors.icons },
                ]}
              />
            </View>
            <Text kind="small" style={styles.caption}>
              {month}
            </Text>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: "row", alignItems: "center", gap: 16 },
  texts: { flex: 1 },
  counts: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between", rowGap: 12 },
  count: { width: "31%", alignItems: "center", paddingVertical: 14, borderWidth: 2, borderRadius: 12 },
  behaviour: { flexDirection: "row", gap: 20 },
  final: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    padding: 10,
    borderWidth: 1,
    borderRadius: 12,
  },
  others: { flex: 1, gap: 10 },
  caption: { textAlign: "center" },
  chart: { flexDirection: "row", justifyContent: "space-between" },
  column: { alignItems: "center", gap: 4 },
  track: { width: 20, height: TRACK, justifyContent: "flex-end", borderRadius: 10, overflow: "hidden" },
  bar: { width: 20, borderRadius: 10 },
});
