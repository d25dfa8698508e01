import { together } from "@/ui/answer/together";
import { tryGetAbsences } from "./attendance";
import { tryGetBehaviour } from "./behaviour";
import { newestFirst } from "./dates";
import { tryGetExams, tryGetFiles, tryGetSpecialAchievements } from "./files";
import {
  tryGetDescriptiveScores,
  tryGetDescriptiveTextScores,
  tryGetPointScores,
  tryGetPointScoresAverages,
  tryGetScores,
  tryGetScoresAverages,
  tryGetTextScores,
} from "./grades";
import { inLesson } from "./lesson";
import { tryGetLectionPlan, tryGetRealizations, tryGetTasks } from "./lessons";
import { tryGetAnnouncements, tryGetHomeworks, tryGetWarnings } from "./notes";
import { type School, type SchoolList, tryGetUnreadMessages } from "./school";
import { type RegisterList, useRegister } from "./use-register";

const list = <Answer, Named extends SchoolList = never>(one: RegisterList<Answer, Named>) => one;

export const absences = list({
  queryKey: ["absences"],
  names: [...inLesson, "units"],
  ask: tryGetAbsences,
  texts: ["justifyComment", "justifyStatus"],
  alert: "EDUCATION_ABSENCES_NETWORK_UKNNOWN_ERROR",
});

/** The homework, or the school's reason for refusing it. */
export const homework = list({
  queryKey: ["homework"],
  names: [...inLesson, "virtualClasses", "homeworkAssignmentsCategories"],
  ask: tryGetHomeworks,
  texts: ["text", "topic"],
  alert: "EDUCATION_STUDENT_HOMEWORKS_NETWORK_UKNNOWN_ERROR",
});

export const notes = list({
  queryKey: ["notes"],
  names: ["users", "warnsCategories"],
  ask: tryGetWarnings,
  texts: ["Text"],
  alert: "EDUCATION_STUDENT_WARNS_NETWORK_UKNNOWN_ERROR",
});

export const plannedLessons = list({
  queryKey: ["planned lessons"],
  names: [...inLesson, "units"],
  ask: tryGetTasks,
  texts: ["Topic"],
  alert: "EDUCATION_STUDENT_PLANNED_REALIZED_NETWORK_UKNOWN_ERROR",
});

export const heldLessons = list({
  ...plannedLessons,
  queryKey: ["held lessons"],
  ask: tryGetRealizations,
});

export const lessonPlan = list({
  queryKey: ["lesson plan"],
  needs: ["timetable", "lessons", "subjects", "units"],
  names: ["users", "classes", "virtualClasses"],
  ask: tryGetLectionPlan,
  alert: "EDUCATION_STUDENT_LECTION_PLAN_NETWORK_UKNNOWN_ERROR",
});

export const announcements = list({
  queryKey: ["announcements"],
  names: ["users"],
  ask: tryGetAnnouncements,
  texts: ["text", "title"],
  alert: "EDUCATION_ANNS_NETWORK_UKNNOWN_ERROR",
});

export const behaviour = list({
  queryKey: ["behaviour"],
  names: ["behaviourGradesTypes", "behaviourGradesCategories"],
  ask: tryGetBehaviour,
  alert: "EDUCATION_STUDENT_INFO_NETWORK_UKNNOWN_ERROR",
});

export const files = list({
  queryKey: ["files"],
  ask: tryGetFiles,
  alert: "EDUCATION_STUDENT_DOCS_NETWORK_UKNOWN_ERROR",
});

export const achievements = list({
  queryKey: ["achievements"],
  ask: tryGetSpecialAchievements,
  texts: ["achievement", "Type"],
  alert: "EDUCATION_STUDENT_SPECIAL_ACHIEVEMENTS_NETWORK_UKNOWN_ERROR",
});

export const exams = list({
  queryKey: ["exams"],
  ask: tryGetExams,
  texts: ["type"],
  alert: "EDUCATION_STUDENT_EXAM_RESULTS_NETWORK_UKNOWN_ERROR",
});

/** The number of unread messages. */
export const unreadMessages = list({
  queryKey: ["unread messages"],
  ask: tryGetUnreadMessages,
  alert: "EDUCATION_MESSAGES_NETWORK_UKNOWN_ERROR",
});

const grades = {
  needs: ["lessons", "subjects", "users"],
  texts: ["comment"],
  alert: "EDUCATION_STUDENT_SCORES_NETWORK_UKNNOWN_ERROR",
} as const;

export const marks = list({
  ...grades,
  queryKey: ["marks"],
  needs: [...grades.needs, "gradesCategories"],
  names: ["classes"],
  ask: tryGetScores,
});

const pointGrades = list({
  ...grades,
  queryKey: ["point grades"],
  names: ["classes", "gradesCategories", "pointGradesCategories"],
  ask: tryGetPointScores,
});

const textGrades = list({
  ...grades,
  queryKey: ["text grades"],
  names: ["classes", "gradesCategories", "textGradesCategories"],
  ask: tryGetTextScores,
});

/** Each school decides whether it uses descriptive grades. */
const areCounted = ({ units }: School<"units">) =>
  units?.[0]?.GradesSettings?.DescriptiveGradesEnabled ?? false;

export const descriptiveGrades = list({
  ...grades,
  queryKey: ["descriptive grades"],
  needs: [...grades.needs, "units"],
  names: ["classes", "gradesCategories", "descriptiveGradesSkills"],
  ask: async (client, school) => (areCounted(school) ? tryGetDescriptiveScores(client, school) : []),
});

const descriptiveTextGrades = list({
  ...grades,
  queryKey: ["descriptive text grades"],
  needs: [...grades.needs, "units"],
  names: ["classes", "gradesCategories", "descriptiveTextGradesSkills"],
  ask: async (client, school) => (areCounted(school) ? tryGetDescriptiveTextScores(client, school) : []),
});

/** All grades that have loaded, newest first, and the error of the first list that failed. */
export function useGrades() {
  const lists = [
    useRegister(marks),
    useRegister(descriptiveGrades),
    useRegister(descriptiveTextGrades),
    useRegister(pointGrades),
    useRegister(textGrades),
  ];
  const { alert, refetch } = together(...lists);
  return {
    grades: newestFirst(
      lists.flatMap(({ data }) => data ?? []),
      ({ AddDate }) => AddDate.slice(0, 10),
    ),
    isPending: lists.some(({ isPending }) => isPending),
    alert,
    refetch,
  };
}

const averages = list({
  queryKey: ["averages"],
  ask: tryGetScoresAverages,
  alert: "EDUCATION_STUDENT_AVERAGES_NETWORK_UKNOWN_ERROR",
});

const pointAverages = list({
  ...averages,
  queryKey: ["point averages"],
  ask: tryGetPointScoresAverages,
});

/** The averages of marks and those of points, as far as they have loaded. */
export function useAverages() {
  const [ofMarks, ofPoints] = [useRegister(averages), useRegister(pointAverages)];
  const { alert, refetch } = together(ofMarks, ofPoints);
  return { ofMarks: ofMarks.data, ofPoints: ofPoints.data, alert, refetch };
}
