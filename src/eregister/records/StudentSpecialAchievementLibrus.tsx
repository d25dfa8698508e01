import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { Card } from "@/ui/list/card";
import { screen } from "@/ui/screen";
import { sharedStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import { type Achievement, achievements, Fact, Rows, StudentMenu, shownDate, useRegister } from "../pupil";

export default screen("StudentSpecialAchievementLibrus", () => (
  <StudentMenu current="achievements">
    <View style={sharedStyles.page}>
      <Achievements />
    </View>
  </StudentMenu>
));

function Achievements() {
  const { t } = useLang("edziennik");
  return (
    <Rows answer={useRegister(achievements)} empty={t.text("no_achievements")}>
      {(one) => <AchievementCard key={`${one.date} ${one.achievement}`} achievement={one} />}
    </Rows>
  );
}

function AchievementCard({ achievement }: { achievement: Achievement }) {
  const { t, tf } = useLang("edziennik");
  return (
    <Card style={styles.card}>
      <View style={styles.line}>
        <View style={styles.date}>
          <Fact label={t.text("date")} text={shownDate(achievement.date)} />
        </View>
        <Fact label={t.text("category")} text={tf(achievement, "Type") || "-"} />
      </View>
      <Text kind="body">{tf(achievement, "achievement")}</Text>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10, marginBottom: 10, padding: 14 },
  line: { flexDirection: "row", gap: 20 },
  date: { flexShrink: 0 },
});
