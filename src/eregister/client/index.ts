import { type TextKey, translateDefault } from "@/i18n";
import { type RouteRow, screen } from "@/ui/route";

const text = (key: TextKey<"edziennik">) => translateDefault.text(key, "edziennik");

export const routes: readonly RouteRow[] = [
  ["StudentLibrusListFamily", screen(() => import("./StudentLibrusListFamily")), text("title")],
  [
    "StudentLibrusListFamilyTokens",
    screen(() => import("./StudentLibrusListFamilyTokens")),
    `${text("title")} - ${text("list_family")}`,
  ],
  [
    "StudentHomeLibrus",
    screen(() => import("./StudentHomeLibrus")),
    `${text("title")} - ${text("menu.home")}`,
  ],
];
