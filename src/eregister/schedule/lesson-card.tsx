import { StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { educationTools } from "@/services/education";
import { capitalize, truncate } from "@/services/text";
import { Text } from "@/ui/text";
import { Fact, type PlannedDay } from "../pupil";
import { LessonNumber } from "./lesson-number";

/** Of a lesson that is cancelled. What it would have been can still be read. */
export const FADED = 0.5;

/** A lesson of the plan: when, where and with whom. */
export function LessonCard({ lesson, isCancelled }: { lesson: PlannedDay; isCancelled: boolean }) {
  const { t } = useLang("edziennik");
  const { semitransparentBorder } = useCurrentTheme().themeStyles.shapes;
  const { zajecia, godzinaLekcyjna, nazwaGrupy, nazwaVGrypy } = lesson;
  const [, color] = educationTools.decodeEducationLectionName(capitalize(zajecia));
  const name = truncate(capitalize(zajecia).replace(` - ${t.text("replacement")}`, ""), 30);
  const [, hours = ""] = godzinaLekcyjna.split("(");
  return (
    <View
      style={[
        styles.card,
        { backgroundColor: semitransparentBorder, borderColor: color },
        isCancelled && styles.cancelled,
      ]}
    >
      <View style={styles.line}>
        <LessonNumber number={lesson.pozycja} />
        <Text kind="entry" style={styles.name}>
          {isCancelled ? `${name} (${t.text("cancelled")})` : name}
        </Text>
        <Text kind="body">{hours.replace(")", "")}</Text>
      </View>
      <View style={styles.line}>
        <View style={styles.quarter}>
          <Fact label={t.text("room")} text={lesson.room || "---"} />
        </View>
        <View style={styles.quarter}>
          {nazwaGrupy ? (
            <Fact label={t.text("group1")} text={nazwaGrupy} />
          ) : (
            nazwaVGrypy && <Fact label={t.text("vgroup")} text={nazwaVGrypy} />
          )}
        </View>
        <View style={styles.half}>
          <Fact label={t.text("teacher")} text={lesson.teacher} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8, marginBottom: 10, padding: 12, borderRadius: 10, borderBottomWidth: 4 },
  cancelled: { opacity: FADED },
  line: { flexDirection: "row", alignItems: "center", gap: 8 },
  name: { flex: 1 },
  quarter: { flex: 1 },
  half: { flex: 2 },
});
