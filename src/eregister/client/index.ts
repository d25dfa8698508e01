import { translateDefault } from "@/i18n";
import { placeholder, type RouteRow } from "@/ui/route";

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
