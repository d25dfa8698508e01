/*
 * What the sections of the school register are made of. They show one pupil at a time: that of the account that was opened
 * last (`usePupil`). Each account has a `LibrusClient` with tokens of its own.
 *
 * Everything that the register can be asked about a pupil is a list in `data/lists.ts`. Each list loads by itself, when a
 * section that shows it opens:
 *
 *     export const notes = list({
 *       queryKey: ["notes"],
 *       names: ["users", "warnsCategories"], // lists of the school that add details; `needs` has those that it can't do without
 *       ask: tryGetWarnings, // (client, school) => …, where `school` has these lists
 *       texts: ["Text"], // in Polish only: `tf(note, "Text")` gives it in the user's language
 *       alert: "EDUCATION_STUDENT_WARNS_NETWORK_UKNNOWN_ERROR",
 *     });
 *
 * A section is a `<StudentMenu>`. A new one also gets a line in `screens.ts` and a row in `index.ts`. A list that grows all
 * year is a `<PupilList>` in a `<StudentMenu scrollsItself>`. Lists are shared, so sort only copies of them.
 *
 *     <Rows answer={useRegister(notes)} empty={t.text("no_recent_warns")}>
 *       {(note) => <NoteCard key={note.Id} note={note} />}
 *     </Rows>
 *
 * What a parent sends shows at once, through `renewList`. The purpose of a form has the pupil's id, as in
 * `useForm(`Letter ${profile.Id}`, …)`, since each pupil has forms of their own.
 *
 *     const { data } = await ask(t, tryJustifyAbsences(client, absent, text), ["…"]);
 *     if (data) renewList(client, absences, (known) => withExcuse(known, absent, text));
 *
 * Only actions of the user may open the register's login page: opening an account, pulling a section down, trying again,
 * sending. In a browser that page offers the accounts of `city/data/schools.ts`; browser tests begin with the linked accounts
 * of `e2e/school.ts`.
 */

export { kindOf } from "./accounts/accounts";
export { type LibrusClient, withTimeout } from "./client/client";
export type { Absence } from "./data/attendance";
export type { Behaviour } from "./data/behaviour";
export { newestFirst, shownDate } from "./data/dates";
export type { Achievement, ExamResult, SchoolFile } from "./data/files";
export type { Average, Grade } from "./data/grades";
export type { PlannedLesson, Task } from "./data/lessons";
export * from "./data/lists";
export type { Homework, Note } from "./data/notes";
export {
  type Attachment,
  classTitle,
  fullName,
  getById,
  type Named,
  nameOf,
  type Person,
  reference,
  type SchoolClass,
} from "./data/records";
export { hoursOf, registerKey, type School } from "./data/school";
export { askRegister, renewList, usePupil, useRegister, useSchoolList } from "./data/use-register";
export { PupilList, PupilPage, StudentMenu } from "./frame/StudentMenu";
export { useFileOpener } from "./parts/attachment";
export { CardBones } from "./parts/card-bones";
export { Fact } from "./parts/fact";
export { markupOf, previewOf, wrapURLs } from "./parts/markup";
export { PupilPhoto } from "./parts/photo";
export { EmptyList, Rows } from "./parts/rows";
export { SchoolText } from "./parts/school-text";
export { SectionTitle } from "./parts/section-title";
export { SubjectBadge } from "./parts/subject-badge";
export { UnreadDot } from "./parts/unread-dot";
