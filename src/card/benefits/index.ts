import { translateDefault } from "@/i18n";
import { type RouteRow, screen } from "@/ui/route";

const hub = screen(() => import("./Cards"));

export const routes: readonly RouteRow[] = [
  ["Cards", hub, -1],
  ["CardsList", hub, -1],
  ["CardsPartner", screen(() => import("./CardsPartner")), `${translateDefault("title", "cards")} - Partner`],
  ["CardsMap", hub, -1],
];

export { CardTicketTab } from "./CardTicketTab";
