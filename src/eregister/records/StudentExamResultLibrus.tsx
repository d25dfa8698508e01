import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { Card } from "@/ui/list/card";
import { screen } from "@/ui/screen";
import { sharedStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import { type ExamResult, exams, Fact, Rows, StudentMenu, shownDate, useRegister } from "../pupil";

export default screen("StudentExamResultLibrus", () => (
  <StudentMenu current="exams">
    <View style={sharedStyles.page}>
      <Exams />
    </View>
  </StudentMenu>
));

function Exams() {
  const { t } = useLang("edziennik");
  return (
    <Rows answer={useRegister(exams)} empty={t.text("no_exam_results")}>
      {(exam) => <ExamCard key={`${exam.date} ${exam.type}`} exam={exam} />}
    </Rows>
  );
}

function ExamCard({ exam }: { exam: ExamResult }) {
  const { t, tf } = useLang("edziennik");
  const { result = "", date, dismiss, noCertificate = "" } = exam;
  return (
    <Card style={styles.card}>
      <Text kind="entry">{tf(exam, "type")}</Text>
      <View style={styles.line}>
        <View style={styles.badge}>
          <Text style={styles.result}>{result}</Text>
        </View>
        <View style={styles.facts}>
          <View style={[styles.line, styles.columns]}>
            <View style={styles.column}>
              <Fact label={t.text("date")} text={shownDate(date)} />
            </View>
            <View style={styles.column}>
              <Fact label={t.text("dismissed")} text={t.text(dismiss ? "yes" : "no")} />
            </View>
          </View>
          <Fact label={t.text("cert_num")} text={noCertificate} />
        </View>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10, marginBottom: 10, padding: 14 },
  line: { flexDirection: "row", gap: 14 },
  badge: {
    minWidth: 60,
    height: 60,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 6,
    borderRadius: 8,
    backgroundColor: "#C042D4",
  },
  result: { color: "#FFFFFF", fontSize: 28, lineHeight: 34 },
  facts: { flex: 1, gap: 6 },
  // On a narrow screen, they stand below each other.
  columns: { flexWrap: "wrap", rowGap: 6 },
  column: { flexGrow: 1 },
});
