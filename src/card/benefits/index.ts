import { translateDefault } from "@/i18n";
import { placeholder, type RouteRow, screen } from "@/ui/route";

declare module "@/services/routes" {
  interface Routes {
    Cards: {
      mode?: string;
      mode_set_time?: number;
      /** The person's own card, among those of the family. */
      showOwnCard?: boolean;
      showOwnCardSetTime?: number;
      cardsNotification?: boolean;
    };
    CardsList: undefined;
    CardsPartner: undefined;
    CardsMap: undefined;
  }
}

export const routes: readonly RouteRow[] = [
  ["Cards", screen(() => import("./Cards")), -1],
  ["CardsList", placeholder, -1],
  ["CardsPartner", placeholder, `${translateDefault("title", "cards")} - Partner`],
  ["CardsMap", placeholder, -1],
];

export { CardTicketTab } from "./CardTicketTab";
