import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { educationTools } from "@/services/education";
import { capitalize } from "@/services/text";
import { Text } from "@/ui/text";
import { Fact, fullName, type Grade, shownDate } from "../pupil";
import { colorOf, textColourOf } from "./grades";

/** The details of a grade: its category, teacher and comment. */
export function GradeDetails({ grade }: { grade: Grade }) {
  const { t, tf } = useLang("edziennik");
  const { Name, Weight, CountToTheAverage } = grade.Category || {};
  const { LastName } = grade.Teacher || {};
  const comment = tf(grade, "comment") || "";
  const ink = textColourOf(grade);
  return (
    <View style={[styles.card, { backgroundColor: colorOf(grade) }]}>
      <View style={styles.line}>
        <GradeSign grade={grade} />
        <View style={styles.texts}>
          {Name && (
            <Text kind="entry" style={{ color: ink }}>
              {capitalize(Name)}
            </Text>
          )}
          <Text kind="small" style={{ color: ink }}>
            {shownDate(grade.AddDate)}
          </Text>
        </View>
      </View>
      <View style={styles.line}>
        {Weight ? <Fact label={t.text("weight")} text={String(Weight)} color={ink} /> : null}
        <Fact label={t.text("count_to_avg")} text={t.text(CountToTheAverage ? "yes" : "no")} color={ink} />
      </View>
      {LastName && <Fact label={t.text("teacher")} text={fullName(grade.Teacher)} color={ink} />}
      <Fact label={t.text("score_added_by").toUpperCase()} text={fullName(grade.AddedBy)} color={ink} />
      {grade.Phrase && <Fact label={t.text("score_contents")} text={capitalize(grade.Phrase)} color={ink} />}
      <Fact label={t.text("comment")} text={capitalize(comment) || "---"} color={ink} />
    </View>
  );
}

/** Points are shown as a fraction of the highest possible number. */
function GradeSign({ grade }: { grade: Grade }) {
  const [upper, lower] = educationTools.filterEducationScoreSymbol(grade.Grade).twoLines.split("\n");
  const color = textColourOf(grade);
  return (
    <View style={styles.frame}>
      <Text weight="bold" style={[styles.symbol, lower && styles.part, { color }]}>
        {upper}
      </Text>
      {lower && <View style={styles.bar} />}
      {lower && (
        <Text weight="bold" style={[styles.symbol, styles.part, { color }]}>
          {lower}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { maxWidth: 500, gap: 12, padding: 14, borderRadius: 12 },
  line: { flexDirection: "row", gap: 24 },
  frame: {
    width: 50,
    height: 50,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 8,
    backgroundColor: "rgba(255, 255, 255, .25)",
  },
  symbol: { fontSize: 22, lineHeight: 28 },
  part: { fontSize: 16, lineHeight: 20 },
  bar: { width: 30, height: 2, backgroundColor: "#FFFFFF" },
  texts: { flex: 1, justifyContent: "center" },
});
