import { translateDefault } from "@/i18n";
import { placeholder, type RouteRow } from "@/ui/route";

declare module "@/services/routes" {
  interface Routes {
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

export const routes: readonly RouteRow[] = [
  [
    "StudentAnnouncements",
    placeholder,
    `${translateDefault("title", "edziennik")} - ${translateDefault("menu.announcements", "edziennik")}`,
  ],
  [
    "StudentWarnsLibrus",
    placeholder,
    `${translateDefault("title", "edziennik")} - ${translateDefault("menu.warnings", "edziennik")}`,
  ],
  [
    "StudentProfileLibrus",
    placeholder,
    `${translateDefault("title", "edziennik")} - ${translateDefault("menu.profile", "edziennik")}`,
  ],
  [
    "StudentScoresLibrus",
    placeholder,
    `${translateDefault("title", "edziennik")} - ${translateDefault("menu.scores", "edziennik")}`,
  ],
  [
    "StudentSpecialAchievementLibrus",
    placeholder,
    `${translateDefault("title", "edziennik")} - ${translateDefault("menu.achievements", "edziennik")}`,
  ],
  [
    "StudentExamResultLibrus",
    placeholder,
    `${translateDefault("title", "edziennik")} - ${translateDefault("menu.exams", "edziennik")}`,
  ],
  [
    "StudentMessages",
    placeholder,
    `${translateDefault("title", "edziennik")} - ${translateDefault("menu.messages", "edziennik")}`,
  ],
  ["StudentDocsLibrus", placeholder, -1],
];
