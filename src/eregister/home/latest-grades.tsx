import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { educationTools } from "@/services/education";
import { NothingCame } from "@/ui/answer/nothing-came";
import { SkeletonBones } from "@/ui/answer/skeleton";
import { Icon } from "@/ui/icon";
import { Card } from "@/ui/list/card";
import { useScreen } from "@/ui/screen/use-screen";
import { Text } from "@/ui/text";
import { shownDate } from "../data/dates";
import type { Grade } from "../data/grades";
import { useGrades } from "../data/lists";
import { SectionTitle } from "../parts/section-title";

const SHOWN = 3;

/** The newest grades, and a button for all of them. */
export function LatestGrades() {
  const { t } = useLang("edziennik");
  const { navigation } = useScreen();
  const { grades, isPending, alert, refetch } = useGrades();
  // The newest grades are known only when all kinds of grades have loaded.
  const latest = isPending || alert ? [] : grades.slice(0, SHOWN);
  return (
    <>
      <SectionTitle text={t.text("last_scores")} />
      {alert && <NothingCame text={alert} onRetry={refetch} />}
      <View style={styles.row}>
        {isPending && !alert && <SkeletonBones count={SHOWN} style={styles.tile} />}
        {latest.map((grade) => (
          <GradeTile key={`${grade.Id} ${grade.AddDate}`} grade={grade} />
        ))}
        <Card role="link" onPress={() => navigation?.navigate("StudentScoresLibrus")} style={styles.tile}>
          <Text kind="small" style={styles.all}>
            {t.text("all_scores")}
          </Text>
          <Icon picture="common/forward" style={styles.arrow} />
        </Card>
      </View>
    </>
  );
}

function GradeTile({ grade }: { grade: Grade }) {
  const [subject, , pale] = educationTools.decodeEducationLectionName(grade.Subject.Name);
  const { oneLine } = educationTools.filterEducationScoreSymbol(grade.Grade);
  return (
    <View
      accessible
      aria-label={`${grade.Subject.Name}: ${grade.Grade}, ${shownDate(grade.AddDate)}`}
      style={[styles.tile, { backgroundColor: pale }]}
    >
      <Text kind="small">{subject}</Text>
      <Text colour="light" style={[styles.grade, oneLine.length > 5 && styles.long]}>
        {oneLine}
      </Text>
      <Text kind="small" style={styles.date}>
        {shownDate(grade.AddDate)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 8 },
  tile: {
    flex: 1,
    minHeight: 84,
    maxWidth: 120,
    alignItems: "center",
    justifyContent: "center",
    gap: 2,
    padding: 4,
    borderRadius: 10,
  },
  grade: { fontSize: 24, lineHeight: 30 },
  long: { fontSize: 16 },
  date: { fontSize: 10, lineHeight: 15 },
  all: { textAlign: "center" },
  arrow: { width: 22, height: 22 },
});
