/** What every section of the schools' register is made of. */

export { tryGetMessageAttachement } from "./client/attachment";
export { type LibrusClient, NoAnswer } from "./client/client";
export { describeLesson } from "./client/dataset/lesson";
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
export { MissingList } from "./client/frame/missing";
export { StudentMenu, useScrollToTop } from "./client/frame/StudentMenu";
export { pupilKey, renewUnreadMessages, usePupil, useRegister } from "./client/pupil";
