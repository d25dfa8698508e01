import { translateDefault } from "@/i18n";
import { placeholder, type RouteRow } from "@/ui/route";

declare module "@/services/routes" {
  interface Routes {
    StudentHomework: undefined;
    StudentLectionPlan: undefined;
    StudentAbsences: undefined;
    StudentTerminarz: undefined;
    StudentPlannedLibrus: undefined;
  }
}

export const routes: readonly RouteRow[] = [
  [
    "StudentHomework",
    placeholder,
    `${translateDefault("title", "edziennik")} - ${translateDefault("menu.homework", "edziennik")}`,
  ],
  [
    "StudentLectionPlan",
    placeholder,
    `${translateDefault("title", "edziennik")} - ${translateDefault("menu.lections", "edziennik")}`,
  ],
  [
    "StudentAbsences",
    placeholder,
    `${translateDefault("title", "edziennik")} - ${translateDefault("menu.absences", "edziennik")}`,
  ],
  [
    "StudentTerminarz",
    placeholder,
    `${translateDefault("title", "edziennik")} - ${translateDefault("menu.schedule", "edziennik")}`,
  ],
  [
    "StudentPlannedLibrus",
    placeholder,
    `${translateDefault("title", "edziennik")} - ${translateDefault("menu.planned", "edziennik")}`,
  ],
];
