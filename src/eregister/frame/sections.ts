import type { PictureName } from "@assets/pictures";
import type { TextKey } from "@/i18n";
import type { RouteName } from "@/services/routes";

interface Row {
  key: string;
  /** The key of its name in the texts `edziennik`. */
  label: TextKey<"edziennik">;
  picture: PictureName;
  route: RouteName;
}

/** The sections in the order of their grid. */
export const sections = [
  { key: "review", label: "menu.home", picture: "school/home", route: "StudentHomeLibrus" },
  { key: "profile", label: "menu.profile", picture: "school/pupil", route: "StudentProfileLibrus" },
  { key: "score", label: "menu.scores", picture: "school/grades", route: "StudentScoresLibrus" },
  { key: "plan", label: "menu.lections", picture: "school/timetable", route: "StudentLectionPlan" },
  { key: "tasks", label: "menu.schedule", picture: "school/calendar", route: "StudentTerminarz" },
  { key: "homework", label: "menu.homework", picture: "school/homework", route: "StudentHomework" },
  { key: "planned", label: "menu.planned", picture: "school/lessons", route: "StudentPlannedLibrus" },
  { key: "absences", label: "menu.absences", picture: "school/absences", route: "StudentAbsences" },
  {
    key: "announcements",
    label: "menu.announcements",
    picture: "school/announcements",
    route: "StudentAnnouncements",
  },
  {
    key: "achievements",
    label: "menu.achievements",
    picture: "school/achievements",
    route: "StudentSpecialAchievementLibrus",
  },
  { key: "exams", label: "menu.exams", picture: "school/exams", route: "StudentExamResultLibrus" },
  { key: "warnings", label: "menu.warnings", picture: "school/notes", route: "StudentWarnsLibrus" },
  { key: "messages", label: "menu.messages", picture: "school/messages", route: "StudentMessages" },
] as const satisfies readonly Row[];

export type Section = (typeof sections)[number];
export type SectionKey = Section["key"];
