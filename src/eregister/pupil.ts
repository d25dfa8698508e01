/** What every section of the schools' register is made of. */
export { kindOf } from "./accounts/accounts";
export { inTime, type LibrusClient } from "./client/client";
export type { Absence } from "./data/attendance";
export type { Behaviour } from "./data/behaviour";
export { compareTimes, newestFirst, shownDate } from "./data/dates";
export type { Achievement, ExamResult, SchoolFile } from "./data/files";
export type { Average, Grade } from "./data/grades";
export type { PlannedLesson, Task } from "./data/lessons";
export * from "./data/lists";
export type { Homework, Note } from "./data/notes";
export {
  classTitle,
  fullName,
  getById,
  isText,
  nameOf,
  type Reference,
  resolve,
} from "./data/records";
export { hoursOf, registerKey, type School } from "./data/school";
export { askRegister, renewList, usePupil, useRegister, useSchoolList } from "./data/use-register";
export { PupilList, StudentMenu, useScrollToTop } from "./frame/StudentMenu";
export { useFileOpener } from "./parts/attachment";
export { CardBones } from "./parts/card-bones";
export { Fact } from "./parts/fact";
export { previewOf, wrapURLs } from "./parts/markup";
export { PupilPhoto } from "./parts/photo";
export { EmptyList, Rows } from "./parts/rows";
export { SchoolText } from "./parts/school-text";
export { SectionTitle } from "./parts/section-title";
export { SubjectBadge } from "./parts/subject-badge";
export { UnreadDot } from "./parts/unread-dot";
