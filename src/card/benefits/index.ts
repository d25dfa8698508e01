import { translateDefault } from "@/i18n";
import { placeholder, type RouteRow, screen } from "@/ui/route";

export const routes: readonly RouteRow[] = [
  ["Cards", screen(() => import("./Cards")), -1],
  ["CardsList", placeholder, -1],
  ["CardsPartner", placeholder, `${translateDefault("title", "cards")} - Partner`],
  ["CardsMap", placeholder, -1],
];

export { CardTicketTab } from "./CardTicketTab";
