import { useCurrentTheme, useLang } from "@/services/context";
import { educationTools } from "@/services/education";
import { capitalize } from "@/services/text";
import type { Id } from "@/services/values";
import { today } from "@/ui/calendar";
import { CardBones, EmptyList, type PlannedLesson } from "../pupil";
import type { DayChoice, WeekChoice } from "./choices";
import { FoldingCalendar } from "./folding-calendar";
import { FADED, LessonCard } from "./lesson-card";
import { useTimetable } from "./queries";
import { isCancelled, lessonsOn, withReplacements } from "./timetables";
import { WeekView } from "./week-view";

export function LessonsOfDay({ plan, choice }: { plan: readonly PlannedLesson[]; choice: DayChoice }) {
  const { t } = useLang("edziennik");
  const { data: timetable, isLoading } = useTimetable(choice.day);
  const lessons = lessonsOn(withReplacements(plan, timetable), choice.day);
  return (
    <>
      <FoldingCalendar
        choice={choice}
        marked={plan.map(({ date }) => date)}
        meaning={t.text("menu.lections")}
      />
      {lessons.length === 0 && <EmptyList text={t.text("no_lessons_on_a_day")} />}
      {isLoading && lessons.length > 0 ? (
        <CardBones />
      ) : (
        lessons.map((lesson) => (
          <LessonCard key={lesson.id} lesson={lesson} isCancelled={isCancelled(timetable, lesson)} />
        ))
      )}
    </>
  );
}

interface WeekProps {
  choice: WeekChoice<PlannedLesson>;
  opened?: Id;
  onOpen: (id: Id) => void;
}

export function LessonsOfWeek({ choice, opened, onOpen }: WeekProps) {
  const { t } = useLang("edziennik");
  const { card } = useCurrentTheme().themeStyles.shapes;
  const { data: timetable, isLoading } = useTimetable(choice.monday ?? today());
  if (!choice.monday) return <EmptyList text={t.text("no_lessons")} />;
  const rows = withReplacements(choice.rows, timetable);
  const cancelled = rows.filter((lesson) => isCancelled(timetable, lesson));
  const entries = rows.map((lesson) => {
    const subject = capitalize(educationTools.filterEducationLectionName(lesson.subject));
    const [, borderColor] = educationTools.decodeEducationLectionName(subject);
    const isOff = cancelled.includes(lesson);
    return {
      id: lesson.id,
      day: lesson.date,
      lesson: lesson.lessonNo,
      subject,
      state: isOff ? t.text("cancelled") : "",
      style: {
        backgroundColor: card,
        borderBottomWidth: 4,
        borderColor,
        opacity: isOff ? FADED : 1,
      },
    };
  });
  return (
    <WeekView choice={choice} entries={isLoading ? undefined : entries} opened={opened} onOpen={onOpen}>
      {rows
        .filter(({ id }) => id === opened)
        .map((lesson) => (
          <LessonCard key={lesson.id} lesson={lesson} isCancelled={cancelled.includes(lesson)} />
        ))}
    </WeekView>
  );
}
