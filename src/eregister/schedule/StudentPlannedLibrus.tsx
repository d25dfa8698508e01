import { useState } from "react";
import { View } from "react-native";
import { useLang } from "@/services/context";
import { Modes } from "@/ui/modes";
import { screen } from "@/ui/screen";
import { sharedStyles } from "@/ui/styles";
import { heldLessons, plannedLessons, Rows, StudentMenu, type Task, useRegister } from "../pupil";
import { useDayChoice } from "./choices";
import { FoldingCalendar } from "./folding-calendar";
import { TopicCard } from "./topic-card";

/** The topics of the lessons, planned and held. */
export default screen("StudentPlannedLibrus", () => (
  <StudentMenu current="planned">
    <View style={sharedStyles.page}>
      <Topics />
    </View>
  </StudentMenu>
));

function Topics() {
  const { t } = useLang("edziennik");
  const [mode, setMode] = useState<"planned" | "held">("planned");
  const choice = useDayChoice();
  const answer = useRegister(mode === "planned" ? plannedLessons : heldLessons);
  const isOnDay = ({ Date: date }: Task) => date === choice.day;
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
        onMonth={choice.choose}
        marked={answer.data?.map(({ Date: date }) => date) ?? []}
        meaning={t.text("menu.lections")}
      />
      <Rows answer={{ ...answer, data: answer.data?.filter(isOnDay) }} empty={t.text("no_lessons_on_a_day2")}>
        {(lesson) => <TopicCard key={lesson.Id} lesson={lesson} />}
      </Rows>
    </>
  );
}
