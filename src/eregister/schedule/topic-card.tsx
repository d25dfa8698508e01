import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { Card } from "@/ui/list/card";
import { Text } from "@/ui/text";
import { Fact, type Task } from "../pupil";
import { PageButton } from "./link-button";

/** The topic of a lesson, with the teacher's links. */
export function TopicCard({ lesson }: { lesson: Task }) {
  const { t, tf } = useLang("edziennik");
  const { subject, teacher, begin, PlannedLessonLinks: links } = lesson;
  const topic = tf(lesson, "Topic");
  return (
    <Card style={styles.card}>
      {subject && <Text kind="entry">{subject}</Text>}
      <View style={styles.line}>
        {begin && (
          <View style={styles.column}>
            <Fact label={`${t.text("starts_at")}:`} text={begin} />
          </View>
        )}
        {teacher !== "-" && (
          <View style={styles.column}>
            <Fact label={t.text("teacher")} text={teacher} />
          </View>
        )}
      </View>
      {topic && <Fact label={t.text("topic")} text={topic} />}
      {links.map(({ Name, Url }) => (
        <PageButton key={Url} name={Name} address={Url} />
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8, marginBottom: 10, padding: 12 },
  line: { flexDirection: "row", gap: 12 },
  column: { flex: 1 },
});
