import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { educationTools } from "@/services/education";
import { capitalize, truncate } from "@/services/text";
import { Card } from "@/ui/list/card";
import { Text } from "@/ui/text";
import { Fact, type PlannedLesson } from "../pupil";
import { between } from "./events/events";
import { LessonNumber } from "./lesson-number";

/** The opacity of a cancelled lesson. It can still be read. */
export const FADED = 0.5;

/** A lesson of the timetable: its time, place and teacher. */
export function LessonCard({ lesson, isCancelled }: { lesson: PlannedLesson; isCancelled: boolean }) {
  const { t } = useLang("edziennik");
  const { subject, hours, className, groupName, isReplacement } = lesson;
  const [, color] = educationTools.decodeEducationLectionName(capitalize(subject));
  const name = truncate(capitalize(educationTools.filterEducationLectionName(subject)), 30);
  const change = isCancelled ? t.text("cancelled") : isReplacement && t.text("replacement");
  return (
    <Card style={[styles.card, { borderColor: color }, isCancelled && styles.cancelled]}>
      <View style={styles.line}>
        <LessonNumber number={lesson.lessonNo} />
        <Text kind="entry" style={styles.name}>
          {change ? `${name} (${change})` : name}
        </Text>
        <Text kind="body">{between(hours?.From, hours?.To)}</Text>
      </View>
      <View style={styles.line}>
        <View style={styles.quarter}>
          <Fact label={t.text("room")} text={lesson.room || "---"} />
        </View>
        <View style={styles.quarter}>
          {className ? (
            <Fact label={t.text("group1")} text={className} />
          ) : (
            groupName && <Fact label={t.text("vgroup")} text={groupName} />
          )}
        </View>
        <View style={styles.half}>
          <Fact label={t.text("teacher")} text={lesson.teacher} />
        </View>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8, marginBottom: 10, padding: 12, borderBottomWidth: 4 },
  cancelled: { opacity: FADED },
  line: { flexDirection: "row", alignItems: "center", gap: 8 },
  name: { flex: 1 },
  quarter: { flex: 1 },
  half: { flex: 2 },
});
