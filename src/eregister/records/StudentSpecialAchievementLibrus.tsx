import { StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang, withCommonContext } from "@/services/context";
import { ScreenBase } from "@/ui/screen";
import { Text } from "@/ui/text";
import { type Achievement, EmptyList, Fact, MissingList, StudentMenu, shownDate, usePupil } from "../pupil";

/** What the pupil has won or been praised for. */
class StudentSpecialAchievementLibrus extends ScreenBase {
  static componentName = "StudentSpecialAchievementLibrus";
  backPress = this.leave;

  render() {
    return (
      <StudentMenu current="achievements">
        <View style={styles.page}>
          <Achievements />
        </View>
      </StudentMenu>
    );
  }
}

function Achievements() {
  const { t } = useLang("edziennik");
  const { achievements } = usePupil().dataset;
  if (!achievements)
    return <MissingList alert="EDUCATION_STUDENT_SPECIAL_ACHIEVEMENTS_NETWORK_UKNOWN_ERROR" />;
  if (achievements.length === 0) return <EmptyList text={t.text("no_achievements")} />;
  return achievements.map((one) => (
    <AchievementCard key={`${one.date} ${one.achievement}`} achievement={one} />
  ));
}

function AchievementCard({ achievement }: { achievement: Achievement }) {
  const { t, tf } = useLang("edziennik");
  const { semitransparentBorder } = useCurrentTheme().themeStyles.shapes;
  return (
    <View style={[styles.card, { backgroundColor: semitransparentBorder }]}>
      <View style={styles.line}>
        <View style={styles.date}>
          <Fact label={t.text("date")} text={shownDate(achievement.date)} />
        </View>
        <Fact label={t.text("category")} text={tf(achievement, "Type") || "-"} />
      </View>
      <Text kind="body">{tf(achievement, "achievement")}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: 16, paddingHorizontal: 16 },
  card: { gap: 10, marginBottom: 10, padding: 14, borderRadius: 10 },
  line: { flexDirection: "row", gap: 20 },
  date: { flexShrink: 0 },
});

export default withCommonContext(StudentSpecialAchievementLibrus);
