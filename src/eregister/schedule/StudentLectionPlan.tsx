import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useLang, withCommonContext } from "@/services/context";
import { Modes } from "@/ui/modes";
import { ScreenBase } from "@/ui/screen";
import { type Id, MissingList, type PlannedDay, StudentMenu, usePupil } from "../pupil";
import { useDayChoice, useWeekChoice } from "./choices";
import { LessonsOfDay, LessonsOfWeek } from "./lessons";

/** The pupil's lessons by day or by week, and which of them are cancelled. */
class StudentLectionPlan extends ScreenBase {
  static componentName = "StudentLectionPlan";
  backPress = this.leave;

  render() {
    return (
      <StudentMenu current="plan">
        <View style={styles.page}>
          <LessonPlan />
        </View>
      </StudentMenu>
    );
  }
}

function LessonPlan() {
  const { planZajec } = usePupil().dataset;
  if (!planZajec) return <MissingList alert="EDUCATION_STUDENT_LECTION_PLAN_NETWORK_UKNNOWN_ERROR" />;
  return <Lessons plan={planZajec} />;
}

function Lessons({ plan }: { plan: readonly PlannedDay[] }) {
  const { t } = useLang("edziennik");
  const [mode, setMode] = useState<"day" | "week">("day");
  const day = useDayChoice();
  const week = useWeekChoice(plan, ({ dataZajec }) => dataZajec);
  const [opened, setOpened] = useState<Id>();
  return (
    <>
      <Modes
        modes={[
          { key: "day", title: t.text("day") },
          { key: "week", title: t.text("week") },
        ]}
        chosen={mode}
        onChoose={setMode}
      />
      {mode === "day" ? (
        <LessonsOfDay plan={plan} choice={day} />
      ) : (
        <LessonsOfWeek choice={week} opened={opened} onOpen={setOpened} />
      )}
    </>
  );
}

const styles = StyleSheet.create({ page: { paddingTop: 12, paddingHorizontal: 16 } });

export default withCommonContext(StudentLectionPlan);
