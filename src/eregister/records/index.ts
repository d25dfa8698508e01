import { type TextKey, translateDefault } from "@/i18n";
import { placeholder, type RouteRow, screen } from "@/ui/route";

const named = (key: TextKey<"edziennik">) =>
  `${translateDefault.text("title", "edziennik")} - ${translateDefault.text(key, "edziennik")}`;

export const routes: readonly RouteRow[] = [
  ["StudentAnnouncements", screen(() => import("./StudentAnnouncements")), named("menu.announcements")],
  ["StudentWarnsLibrus", screen(() => import("./StudentWarnsLibrus")), named("menu.warnings")],
  ["StudentProfileLibrus", screen(() => import("./StudentProfileLibrus")), named("menu.profile")],
  ["StudentScoresLibrus", screen(() => import("./StudentScoresLibrus")), named("menu.scores")],
  ["StudentSpecialAchievementLibrus", placeholder, named("menu.achievements")],
  ["StudentExamResultLibrus", placeholder, named("menu.exams")],
  ["StudentMessages", placeholder, named("menu.messages")],
  ["StudentDocsLibrus", placeholder, -1],
];
