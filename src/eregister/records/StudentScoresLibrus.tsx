import { useState } from "react";
import { StyleSheet } from "react-native";
import { useCurrentTheme, useLang, withCommonContext } from "@/services/context";
import { ScreenBase } from "@/ui/screen";
import { Text } from "@/ui/text";
import { type Id, MissingList, mergedGrades, StudentMenu, usePupil } from "../pupil";
import { bySubject } from "./grades";
import { Subject } from "./subject";

/** All grades, by subject and semester. */
class StudentScoresLibrus extends ScreenBase {
  static componentName = "StudentScoresLibrus";
  backPress = this.leave;

  render() {
    return (
      <StudentMenu current="score">
        <Grades />
      </StudentMenu>
    );
  }
}

function Grades() {
  const { t } = useLang("edziennik");
  const { fontColors } = useCurrentTheme().themeStyles;
  const { dataset } = usePupil();
  /** One grade is open at a time, whatever its subject. */
  const [opened, setOpened] = useState<Id>();
  const grades = mergedGrades(dataset);
  if (!grades) return <MissingList alert="EDUCATION_STUDENT_SCORES_NETWORK_UKNNOWN_ERROR" />;
  if (grades.length === 0)
    return <Text style={[styles.empty, { color: fontColors.light }]}>{t.text("no_scores")}</Text>;
  return bySubject(grades).map((subject) => (
    <Subject key={subject.name} subject={subject} opened={opened} onOpen={setOpened} />
  ));
}

const styles = StyleSheet.create({ empty: { marginTop: 40, fontSize: 18, textAlign: "center" } });

export default withCommonContext(StudentScoresLibrus);
