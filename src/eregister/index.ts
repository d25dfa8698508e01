import { type TextKey, translateDefault } from "@/i18n";
import { loadSubjects } from "@/services/education";
import type { Id } from "@/services/values";
import { type RouteRow, screen } from "@/ui/route";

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

type Screens = typeof import("./screens");

const built = (name: keyof Screens) =>
  screen(async () => {
    const [screens] = await Promise.all([import("./screens"), loadSubjects()]);
    return { default: screens[name] };
  });

const text = (key: TextKey<"edziennik">) => translateDefault.text(key, "edziennik");
const section = (key: TextKey<"edziennik">) => `${text("title")} - ${text(key)}`;

export const routes: readonly RouteRow[] = [
  ["StudentLibrusListFamily", built("StudentLibrusListFamily"), text("title")],
  ["StudentLibrusListFamilyTokens", built("StudentLibrusListFamilyTokens"), section("list_family")],
  ["StudentHomeLibrus", built("StudentHomeLibrus"), section("menu.home")],
  ["StudentHomework", built("StudentHomework"), section("menu.homework")],
  ["StudentLectionPlan", built("StudentLectionPlan"), section("menu.lections")],
  ["StudentAbsences", built("StudentAbsences"), section("menu.absences")],
  ["StudentTerminarz", built("StudentTerminarz"), section("menu.schedule")],
  ["StudentPlannedLibrus", built("StudentPlannedLibrus"), section("menu.planned")],
  ["StudentAnnouncements", built("StudentAnnouncements"), section("menu.announcements")],
  ["StudentWarnsLibrus", built("StudentWarnsLibrus"), section("menu.warnings")],
  ["StudentProfileLibrus", built("StudentProfileLibrus"), section("menu.profile")],
  ["StudentScoresLibrus", built("StudentScoresLibrus"), section("menu.scores")],
  ["StudentSpecialAchievementLibrus", built("StudentSpecialAchievementLibrus"), section("menu.achievements")],
  ["StudentExamResultLibrus", built("StudentExamResultLibrus"), section("menu.exams")],
  ["StudentMessages", built("StudentMessages"), section("menu.messages")],
  ["StudentDocsLibrus", built("StudentDocsLibrus"), -1],
];
