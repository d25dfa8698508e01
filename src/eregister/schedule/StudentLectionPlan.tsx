import { useState } from "react";
import { View } from "react-native";
import { useLang } from "@/services/context";
import type { Id } from "@/services/values";
import { Awaited } from "@/ui/answer/awaited";
import { Modes } from "@/ui/modes";
import { screen } from "@/ui/screen";
import { sharedStyles } from "@/ui/styles";
import { CardBones, lessonPlan, type PlannedLesson, StudentMenu, useRegister } from "../pupil";
import { useDayChoice, useWeekChoice } from "./choices";
import { LessonsOfDay, LessonsOfWeek } from "./lessons";

/** The pupil's lessons by day or by week. Cancelled ones are marked. */
export default screen("StudentLectionPlan", () => (
  <StudentMenu current="plan">
    <View style={sharedStyles.page}>
      <LessonPlan />
    </View>
  </StudentMenu>
));

const LessonPlan = () => (
  <Awaited answer={useRegister(lessonPlan)} waiting={<CardBones />}>
    {(plan) => <Lessons plan={plan} />}
  </Awaited>
);

function Lessons({ plan }: { plan: readonly PlannedLesson[] }) {
  const { t } = useLang("edziennik");
  const [mode, setMode] = useState<"day" | "week">("day");
  const day = useDayChoice();
  const week = useWeekChoice(plan, ({ date }) => date);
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
