import { useState } from "react";
import { useLang, withCommonContext } from "@/services/context";
import { ScreenBase } from "@/ui/screen";
import { EmptyList, lacksGrades, MissingList, mergedGrades, StudentMenu, usePupil } from "../pupil";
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
  const { dataset } = usePupil();
  /** One grade is open at a time, whatever its subject. */
  const [opened, setOpened] = useState<string>();
  const grades = mergedGrades(dataset);
  const isLacking = lacksGrades(dataset);
  if (grades.length === 0 && !isLacking) return <EmptyList text={t.text("no_scores")} />;
  return (
    <>
      {isLacking && <MissingList alert="EDUCATION_STUDENT_SCORES_NETWORK_UKNNOWN_ERROR" />}
      {bySubject(grades).map((subject) => (
        <Subject key={subject.name} subject={subject} opened={opened} onOpen={setOpened} />
      ))}
    </>
  );
}

export default withCommonContext(StudentScoresLibrus);
