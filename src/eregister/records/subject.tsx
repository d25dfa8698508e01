import { useState } from "react";
import { StyleSheet, View } from "react-native";
import type { TextKey } from "@/i18n";
import { useCurrentTheme, useLang } from "@/services/context";
import { educationTools } from "@/services/education";
import { capitalize, truncate } from "@/services/text";
import { isSameId } from "@/services/values";
import { Pressable } from "@/ui/button/pressable";
import { Icon } from "@/ui/icon";
import { Separator } from "@/ui/separator";
import { Text } from "@/ui/text";
import { type Average, type Grade, useAverages } from "../pupil";
import { GradeDetails } from "./grade-details";
import { colorOf, isResult, resultLabel, type Semester, type SubjectGrades, textColourOf } from "./grades";

interface OpenGrade {
  /** The grade whose details are open. */
  opened?: string;
  onOpen: (grade: string) => void;
}

/** The latest grades of a subject. A tap shows all of them. */
export function Subject({ subject, ...open }: { subject: SubjectGrades } & OpenGrade) {
  const [isOpen, setOpen] = useState(false);
  const { shapes } = useCurrentTheme().themeStyles;
  const [latest] = subject.semesters;
  return (
    <>
      <View style={isOpen && { backgroundColor: shapes.card }}>
        <Pressable role="button" aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.head}>
          <View style={styles.texts}>
            <Text kind="entry">{truncate(capitalize(subject.name), 30)}</Text>
            {!isOpen && (
              <View style={styles.cells}>
                {latest?.grades
                  .filter((grade) => !isResult(grade))
                  .map((grade) => (
                    <View key={keyOf(grade)} style={[styles.cell, { backgroundColor: colorOf(grade) }]}>
                      <Text style={[styles.mark, { color: textColourOf(grade) }]}>{grade.Grade}</Text>
                    </View>
                  ))}
              </View>
            )}
          </View>
          <Icon picture={isOpen ? "common/arrow-up" : "common/arrow-down"} style={styles.arrow} />
        </Pressable>
        {isOpen &&
          subject.semesters.map((semester) => (
            <SemesterGrades key={semester.num} subject={subject} semester={semester} {...open} />
          ))}
      </View>
      <Separator />
    </>
  );
}

const keyOf = (grade: Grade) => `${grade.Id} ${grade.AddDate}`;

function SemesterGrades({
  subject,
  semester,
  opened,
  onOpen,
}: { subject: SubjectGrades; semester: Semester } & OpenGrade) {
  const { t } = useLang("edziennik");
  const { fontColors } = useCurrentTheme().themeStyles;
  const grades = semester.grades.filter((grade) => !isResult(grade));
  return (
    <View style={styles.semester}>
      <Text kind="heading" style={styles.title}>
        {[t.text("period"), semester.num].filter(Boolean).join(" ")}
      </Text>
      <Averages subject={subject} semester={semester.num} />
      {semester.grades.map((grade) => {
        const label = resultLabel(grade);
        return label && <Result key={keyOf(grade)} label={label} value={symbolOf(grade)} />;
      })}
      <View style={styles.cells}>
        {grades.map((grade) => (
          <Pressable
            key={keyOf(grade)}
            role="button"
            aria-expanded={keyOf(grade) === opened}
            hitSlop={7}
            onPress={() => onOpen(keyOf(grade))}
            style={[
              styles.cell,
              styles.large,
              { backgroundColor: colorOf(grade) },
              keyOf(grade) === opened && { borderWidth: 2, borderColor: fontColors.light },
            ]}
          >
            <Text style={[styles.mark, { color: textColourOf(grade) }]}>{symbolOf(grade)}</Text>
          </Pressable>
        ))}
      </View>
      {grades
        .filter((grade) => keyOf(grade) === opened)
        .map((grade) => (
          <GradeDetails key={keyOf(grade)} grade={grade} />
        ))}
    </View>
  );
}

const symbolOf = (grade: Grade) => educationTools.filterEducationScoreSymbol(grade.Grade).oneLine;

const averageOf = (all: readonly Average[] | undefined, subject: SubjectGrades) =>
  all?.find((average) => isSameId(average.subject, subject.id));

/** The averages that the register has calculated. A subject with points has results instead. */
function Averages({ subject, semester }: { subject: SubjectGrades; semester?: number }) {
  const { ofMarks, ofPoints } = useAverages();
  const [average, points] = [averageOf(ofMarks, subject), averageOf(ofPoints, subject)];
  const ofSemester = (one: Average | undefined) => (semester === 1 ? one?.Semester1 : one?.Semester2);
  const result = ofSemester(points);
  // The page says if something couldn't be loaded. A dash would say that there is nothing.
  const isKnown = average || (ofMarks && ofPoints);
  return (
    <>
      {ofSemester(average) && <Result label="avg_period_score" value={ofSemester(average)} />}
      {points ? (
        <Result label="year_result" value={points.FullYear || "-"} />
      ) : (
        isKnown && <Result label="avg_yearly" value={average?.FullYear ?? "-"} />
      )}
      {result && <Result label={semester === 1 ? "period_1_result" : "period_2_result"} value={result} />}
    </>
  );
}

function Result({ label, value = "" }: { label: TextKey<"edziennik">; value?: string }) {
  const { t } = useLang("edziennik");
  const { semitransparentBorder } = useCurrentTheme().themeStyles.shapes;
  return (
    <View style={styles.result}>
      <Text kind="small" style={styles.label}>{`${t.text(label).toLowerCase()}:`}</Text>
      <Text kind="small" style={[styles.value, { backgroundColor: semitransparentBorder }]}>
        {value}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  head: {
    minHeight: 64,
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 20,
  },
  texts: { flex: 1, gap: 8 },
  arrow: { width: 22, height: 22 },
  cells: { flexDirection: "row", flexWrap: "wrap", gap: 6 },
  cell: {
    minWidth: 25,
    minHeight: 25,
    maxWidth: "100%",
    paddingVertical: 3,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 5,
    borderRadius: 13,
  },
  large: { minWidth: 32, minHeight: 32, margin: 4, borderRadius: 16 },
  mark: { fontSize: 14, lineHeight: 18 },
  semester: { gap: 10, paddingHorizontal: 20, paddingBottom: 18 },
  title: { fontSize: 16 },
  result: { flexDirection: "row", alignItems: "center", justifyContent: "flex-end", gap: 10 },
  label: { flexShrink: 1, textAlign: "right" },
  value: {
    minWidth: 44,
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderRadius: 8,
    overflow: "hidden",
    fontSize: 14,
    textAlign: "center",
  },
});
