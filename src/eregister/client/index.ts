import { translateDefault } from "@/i18n";
import type { Id } from "@/services/values";
import { placeholder, type RouteRow } from "@/ui/route";

declare module "@/services/routes" {
  interface Routes {
    StudentLibrusListFamily: { person_id?: Id };
    StudentLibrusListFamilyTokens: { debugAuthCode?: boolean };
    StudentHomeLibrus: undefined;
  }
}

export const routes: readonly RouteRow[] = [
  ["StudentLibrusListFamily", placeholder, translateDefault("title", "edziennik")],
  [
    "StudentLibrusListFamilyTokens",
    placeholder,
    `${translateDefault("title", "edziennik")} - ${translateDefault("list_family", "edziennik")}`,
  ],
  [
    "StudentHomeLibrus",
    placeholder,
    `${translateDefault("title", "edziennik")} - ${translateDefault("menu.home", "edziennik")}`,
  ],
];
