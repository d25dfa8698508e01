import { StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { Awaited } from "@/ui/answer/awaited";
import { Busy } from "@/ui/answer/busy";
import { NothingCame } from "@/ui/answer/nothing-came";
import { Text } from "@/ui/text";
import {
  type Behaviour,
  behaviour,
  Fact,
  fullName,
  homework,
  kindOf,
  marks,
  PupilPhoto,
  SectionTitle,
  useGrades,
  usePupil,
  useRegister,
  useSchoolList,
} from "../pupil";
import { countsOf } from "./grades";

const PARENT = 5;

/** The pupil, and the account that shows the data. */
export function PupilHeader() {
  const { t } = useLang("edziennik");
  const { profile } = usePupil();
  const { data: units } = useSchoolList("units");
  const { photo, GroupId, ParentFirstName, ParentLastName } = profile;
  const kind = kindOf(profile);
  const parent = GroupId === PARENT ? [ParentFirstName, ParentLastName] : [];
  return (
    <View style={styles.header}>
      <PupilPhoto photo={photo} size={74} />
      <View style={styles.texts}>
        <Text kind="heading">{fullName(profile)}</Text>
        <Text kind="small">{units?.[0]?.Name}</Text>
        {kind && <Text kind="small">{[t.text(kind), ...parent].join(" ")}</Text>}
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
  const { theme } = useCurrentTheme();
  const { data: given } = useRegister(marks);
  const { grades, isPending, alert, refetch } = useGrades();
  if (alert) return <NothingCame text={alert} onRetry={refetch} />;
  if (isPending) return <Busy />;
  const counts = given?.length ? countsOf(grades) : undefined;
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

export const BehaviourGrades = () => (
  <Awaited answer={useRegister(behaviour)}>
    {(given) => (Array.isArray(given) ? null : <GivenBehaviour grades={given} />)}
  </Awaited>
);

function GivenBehaviour({ grades }: { grades: Behaviour }) {
  const { t } = useLang("edziennik");
  const { blueBorderColor } = useCurrentTheme().themeStyles.shapes;
  return (
    <>
      <SectionTitle text={t.text("behavior")} />
      <View style={styles.behaviour}>
        <View style={[styles.final, { borderColor: blueBorderColor }]}>
          <Text kind="heading" role="none" style={styles.caption}>
            {grades.final || "—"}
          </Text>
          <Text kind="small" style={styles.caption}>
            {t.text("score_final")}
          </Text>
        </View>
        <View style={styles.others}>
          <Fact label={t.text("est_periodic")} text={grades.expectedPeriodic || "-"} />
          <Fact label={t.text("periodic")} text={grades.periodic || "-"} />
          <Fact label={t.text("est_final")} text={grades.expectedFinal || "-"} />
        </View>
      </View>
    </>
  );
}

const months = ["I", "II", "III", "IV", "V", "VI", "VII", "VIII", "IX", "X", "XI", "XII"];
const TRACK = 150;

/** The amount of homework by month, over all years. */
export const HomeworkByMonth = () => (
  <Awaited answer={useRegister(homework)}>
    {(all) => <Chart due={Array.isArray(all) ? all.map(({ due }) => Number(due.slice(5, 7))) : []} />}
  </Awaited>
);

/** `due`: the month of each homework, from 1 to 12. */
function Chart({ due }: { due: readonly number[] }) {
  const { buttonColors, shapes } = useCurrentTheme().themeStyles;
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
