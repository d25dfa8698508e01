/** What every section of the schools' register is made of. */
export { tryGetMessageAttachement } from "./client/attachment";
export type { LibrusClient } from "./client/client";
export type { Average, Grade } from "./client/dataset/grades";
export type { PlannedDay } from "./client/dataset/lessons";
export type { Note } from "./client/dataset/notes";
export {
  fullName,
  getById,
  type Id,
  isText,
  type Reference,
  resolve,
} from "./client/dataset/records";
export { hoursOf } from "./client/dataset/school";
export { newestFirst, shownDate } from "./client/dates";
export { EmptyList } from "./client/empty-list";
export { Fact } from "./client/fact";
export { MissingList } from "./client/frame/missing";
export { StudentMenu, useScrollToTop } from "./client/frame/StudentMenu";
export { mergedGrades } from "./client/merged-grades";
export { previewOf } from "./client/notices/notice";
export { NoticeList, OpenNotice, useOpenNotice } from "./client/notices/notices";
export { PupilPhoto } from "./client/photo";
export { pupilKey, renewUnreadMessages, usePupil, useRegister } from "./client/pupil";
export { SectionTitle } from "./client/section-title";
