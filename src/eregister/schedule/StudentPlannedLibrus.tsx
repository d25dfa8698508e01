import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useLang, withCommonContext } from "@/services/context";
import { Modes } from "@/ui/modes";
import { ScreenBase } from "@/ui/screen";
import { EmptyList, MissingList, StudentMenu, usePupil } from "../pupil";
import { useDayChoice } from "./choices";
import { FoldingCalendar } from "./folding-calendar";
import { TopicCard } from "./topic-card";

/** What lessons are to be about, and what they were about. */
class StudentPlannedLibrus extends ScreenBase {
  static componentName = "StudentPlannedLibrus";
  backPress = this.leave;

  render() {
    return (
      <StudentMenu current="planned">
        <View style={styles.page}>
          <Topics />
        </View>
      </StudentMenu>
    );
  }
}

function Topics() {
  const { t } = useLang("edziennik");
  const { plannedLessons, realizedLessons } = usePupil().dataset;
  const [mode, setMode] = useState<"planned" | "held">("planned");
  const choice = useDayChoice();
  const lessons = mode === "planned" ? plannedLessons : realizedLessons;
  const shown = lessons?.filter(({ Date: date }) => date === choice.day);
  return (
    <>
      <Modes
        modes={[
          { key: "planned", title: t.text("planned_lesson") },
          { key: "held", title: t.text("performed_lesson") },
        ]}
        chosen={mode}
        onChoose={setMode}
      />
      <FoldingCalendar
        choice={choice}
        start={choice.day}
        onMonth={choice.choose}
        marked={lessons?.map(({ Date: date }) => date) ?? []}
        meaning={t.text("menu.lections")}
      />
      {!shown && <MissingList alert="EDUCATION_STUDENT_PLANNED_REALIZED_NETWORK_UKNOWN_ERROR" />}
      {shown?.length === 0 && <EmptyList text={t.text("no_lessons_on_a_day2")} />}
      {shown?.map((lesson) => (
        <TopicCard key={lesson.Id} lesson={lesson} />
      ))}
    </>
  );
}

const styles = StyleSheet.create({ page: { paddingTop: 12, paddingHorizontal: 16 } });

export default withCommonContext(StudentPlannedLibrus);
