import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { capitalize } from "@/services/text";
import { Text } from "@/ui/text";
import { type Absence, Fact } from "../../pupil";
import { LessonNumber } from "../lesson-number";
import { TimeBadge } from "../time-badge";
import { colourOf, typeKey } from "./attendance";

/** The text's colour on the colours of absences, by day and by night. */
export const ON_COLOUR = "#FFFFFF";

/** The details of an absence. `children` are the possible actions. */
export function AbsenceCard({ absence, children }: { absence: Absence; children?: ReactNode }) {
  const { t, tf } = useLang("edziennik");
  const key = typeKey(absence);
  const status = tf(absence, "justifyStatus");
  const message = tf(absence, "justifyComment");
  const fact = (label: string, text: string) => <Fact label={label} text={text} color={ON_COLOUR} />;
  return (
    <View style={[styles.card, { backgroundColor: colourOf(absence) }]}>
      <View style={styles.line}>
        <LessonNumber number={absence.lessonNo} color={ON_COLOUR} />
        <Text kind="entry" style={styles.type}>
          {key ? t.text(key) : capitalize(absence.type)}
        </Text>
      </View>
      <View style={styles.line}>
        <TimeBadge text={absence.time} color={ON_COLOUR} />
        <Text kind="small" style={styles.chip}>
          {absence.date}
        </Text>
      </View>
      {fact(t.text("added_by_teacher"), absence.teacher)}
      {fact(t.text("comment"), absence.comment || "---")}
      {status && fact(t.text("judge_status"), status)}
      {message && fact(t.text("parent_comment"), message)}
      {children}
    </View>
  );
}

/** The number of the missed lesson, on the colour of the absence. */
export const LessonDisc = ({ absence }: { absence: Absence }) => (
  <View style={[styles.disc, { backgroundColor: colourOf(absence) }]}>
    <Text kind="strong" style={styles.text}>
      {absence.lessonNo}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 10, marginBottom: 10, padding: 14, borderRadius: 10 },
  line: { flexDirection: "row", alignItems: "center", gap: 8 },
  type: { flex: 1, color: ON_COLOUR },
  chip: {
    paddingVertical: 3,
    paddingHorizontal: 10,
    borderRadius: 8,
    overflow: "hidden",
    backgroundColor: "rgba(0, 0, 0, .5)",
    color: ON_COLOUR,
  },
  text: { color: ON_COLOUR },
  disc: { width: 40, height: 40, alignItems: "center", justifyContent: "center", borderRadius: 20 },
});
