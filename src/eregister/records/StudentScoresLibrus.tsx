import { useState } from "react";
import { useLang } from "@/services/context";
import { Busy } from "@/ui/answer/busy";
import { NothingCame } from "@/ui/answer/nothing-came";
import { screen } from "@/ui/screen";
import { EmptyList, StudentMenu, useAverages, useGrades } from "../pupil";
import { bySubject } from "./grades";
import { Subject } from "./subject";

/** All grades, by subject and semester. */
export default screen("StudentScoresLibrus", () => (
  <StudentMenu current="score">
    <Grades />
  </StudentMenu>
));

function Grades() {
  const { t } = useLang("edziennik");
  const { grades, isPending, alert, refetch } = useGrades();
  // Loads the averages ahead, for the subjects that are unfolded later.
  const averages = useAverages();
  /** Only one grade is open at a time, in all subjects together. */
  const [opened, setOpened] = useState<string>();
  if (grades.length === 0 && isPending) return <Busy />;
  if (grades.length === 0 && !alert) return <EmptyList text={t.text("no_scores")} />;
  return (
    <>
      {alert && <NothingCame text={alert} onRetry={refetch} />}
      {averages.alert && <NothingCame text={averages.alert} onRetry={averages.refetch} />}
      {bySubject(grades).map((subject) => (
        <Subject key={subject.id} subject={subject} opened={opened} onOpen={setOpened} />
      ))}
    </>
  );
}
