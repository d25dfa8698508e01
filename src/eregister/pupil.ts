/** What every section of the schools' register is made of. */
export { kindOf } from "./client/accounts";
export { useFileOpener } from "./client/attachment";
export { CardBones } from "./client/card-bones";
export type { LibrusClient } from "./client/client";
export type { Absence } from "./client/dataset/attendance";
export type { Behaviour } from "./client/dataset/behaviour";
export type { Achievement, ExamResult, SchoolFile } from "./client/dataset/files";
export type { Average, Grade } from "./client/dataset/grades";
export type { PlannedDay, Task } from "./client/dataset/lessons";
export type { Homework, Note } from "./client/dataset/notes";
export {
  classTitle,
  fullName,
  getById,
  type Id,
  isText,
  nameOf,
  type Reference,
  resolve,
} from "./client/dataset/records";
export { hoursOf, registerKey, type School } from "./client/dataset/school";
export { compareTimes, newestFirst, shownDate } from "./client/dates";
export { Fact } from "./client/fact";
export { PupilList, StudentMenu, useScrollToTop } from "./client/frame/StudentMenu";
export * from "./client/lists";
export { wrapURLs } from "./client/markup";
export { previewOf } from "./client/notices/notice";
export { NoticeList, OpenNotice, useOpenNotice } from "./client/notices/notices";
export { PupilPhoto } from "./client/photo";
export { askRegister, renewList, usePupil, useRegister, useSchoolList } from "./client/pupil";
export { EmptyList, Rows } from "./client/rows";
export { SectionTitle } from "./client/section-title";
export { SubjectBadge } from "./client/subject-badge";
export { useTranslations } from "./client/translation";
export { UnreadDot } from "./client/unread-dot";
