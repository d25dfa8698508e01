import { type TextKey, translateDefault } from "@/i18n";
import { loadSubjects } from "@/services/education";
import type { RouteTable } from "@/services/routes";
import type { Id } from "@/services/values";
import { partsOf } from "@/ui/screen/parts-of";

declare module "@/services/routes" {
  interface Routes {
    StudentLibrusListFamily: { person_id?: Id };
    StudentLibrusListFamilyTokens: {
      /** False: the accounts that match nobody in the list of pupils. */
      personId?: Id | false;
      /** Shows the code of a login instead of using it. */
      debugAuthCode?: boolean;
    };
    StudentHomeLibrus: undefined;
    StudentHomework: undefined;
    StudentLectionPlan: undefined;
    StudentAbsences: undefined;
    StudentTerminarz: undefined;
    StudentPlannedLibrus: undefined;
    StudentAnnouncements: undefined;
    StudentWarnsLibrus: undefined;
    StudentProfileLibrus: undefined;
    StudentScoresLibrus: undefined;
    StudentSpecialAchievementLibrus: undefined;
    StudentExamResultLibrus: undefined;
    StudentMessages: undefined;
    StudentDocsLibrus: undefined;
  }
}

const part = partsOf(async () => {
  const [screens] = await Promise.all([import("./screens"), loadSubjects()]);
  return screens;
});

const text = (key: TextKey<"edziennik">) => translateDefault.text(key, "edziennik");

export const routes = {
  StudentLibrusListFamily: [part("StudentLibrusListFamily"), text("title")],
  StudentLibrusListFamilyTokens: [
    part("StudentLibrusListFamilyTokens"),
    `${text("title")} - ${text("list_family")}`,
  ],
  // `StudentMenu` reports the names of the sections.
  StudentHomeLibrus: [part("StudentHomeLibrus"), -1],
  StudentHomework: [part("StudentHomework"), -1],
  StudentLectionPlan: [part("StudentLectionPlan"), -1],
  StudentAbsences: [part("StudentAbsences"), -1],
  StudentTerminarz: [part("StudentTerminarz"), -1],
  StudentPlannedLibrus: [part("StudentPlannedLibrus"), -1],
  StudentAnnouncements: [part("StudentAnnouncements"), -1],
  StudentWarnsLibrus: [part("StudentWarnsLibrus"), -1],
  StudentProfileLibrus: [part("StudentProfileLibrus"), -1],
  StudentScoresLibrus: [part("StudentScoresLibrus"), -1],
  StudentSpecialAchievementLibrus: [part("StudentSpecialAchievementLibrus"), -1],
  StudentExamResultLibrus: [part("StudentExamResultLibrus"), -1],
  StudentMessages: [part("StudentMessages"), -1],
  StudentDocsLibrus: [part("StudentDocsLibrus"), -1],
} satisfies RouteTable;
