import { type TextKey, translateDefault } from "@/i18n";
import { loadSubjects } from "@/services/education";
import type { Id } from "@/services/values";
import { partsOf } from "@/ui/loadable";
import type { RouteRow } from "@/ui/route";

declare module "@/services/routes" {
  interface Routes {
    StudentLibrusListFamily: { person_id?: Id };
    StudentLibrusListFamilyTokens: {
      /** False: the accounts of nobody in the household. */
      personId?: Id | false;
      /** Shows the code of a login in place of using it. */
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
const section = (key: TextKey<"edziennik">) => `${text("title")} - ${text(key)}`;

export const routes: readonly RouteRow[] = [
  ["StudentLibrusListFamily", part("StudentLibrusListFamily"), text("title")],
  ["StudentLibrusListFamilyTokens", part("StudentLibrusListFamilyTokens"), section("list_family")],
  ["StudentHomeLibrus", part("StudentHomeLibrus"), section("menu.home")],
  ["StudentHomework", part("StudentHomework"), section("menu.homework")],
  ["StudentLectionPlan", part("StudentLectionPlan"), section("menu.lections")],
  ["StudentAbsences", part("StudentAbsences"), section("menu.absences")],
  ["StudentTerminarz", part("StudentTerminarz"), section("menu.schedule")],
  ["StudentPlannedLibrus", part("StudentPlannedLibrus"), section("menu.planned")],
  ["StudentAnnouncements", part("StudentAnnouncements"), section("menu.announcements")],
  ["StudentWarnsLibrus", part("StudentWarnsLibrus"), section("menu.warnings")],
  ["StudentProfileLibrus", part("StudentProfileLibrus"), section("menu.profile")],
  ["StudentScoresLibrus", part("StudentScoresLibrus"), section("menu.scores")],
  ["StudentSpecialAchievementLibrus", part("StudentSpecialAchievementLibrus"), section("menu.achievements")],
  ["StudentExamResultLibrus", part("StudentExamResultLibrus"), section("menu.exams")],
  ["StudentMessages", part("StudentMessages"), section("menu.messages")],
  ["StudentDocsLibrus", part("StudentDocsLibrus"), -1],
];
