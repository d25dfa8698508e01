/** What every section of the schools' register is made of. */
export { kindOf } from "./client/accounts";
export { useFileOpener } from "./client/attachment";
export type { LibrusClient } from "./client/client";
export type { Absence } from "./client/dataset/attendance";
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
export { hoursOf } from "./client/dataset/school";
export { compareTimes, newestFirst, shownDate } from "./client/dates";
export { EmptyList } from "./client/empty-list";
export { Fact } from "./client/fact";
export { MissingList } from "./client/frame/missing";
export { PupilList, StudentMenu, useScrollToTop } from "./client/frame/StudentMenu";
export { wrapURLs } from "./client/markup";
export { lacksGrades, mergedGrades } from "./client/merged-grades";
export { previewOf } from "./client/notices/notice";
export { NoticeList, OpenNotice, useOpenNotice } from "./client/notices/notices";
export { PupilPhoto } from "./client/photo";
export { renewUnreadMessages, usePupil, useRegister } from "./client/pupil";
export { SectionTitle } from "./client/section-title";
export { SubjectBadge } from "./client/subject-badge";
export { UnreadDot } from "./client/unread-dot";
