import { translateDefault } from "@/i18n";
import { loadable } from "@/ui/loadable";
import { type RouteRow, screen } from "@/ui/route";
import type { PartnerRecord } from "./partners/partner";

const hub = screen(() => import("./Cards"));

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
    CardsPartner: { partner: Pick<PartnerRecord, "id">; showOnMap?: boolean };
    CardsMap: undefined;
  }
}

export const routes: readonly RouteRow[] = [
  ["Cards", hub, -1],
  ["CardsList", hub, -1],
  ["CardsPartner", screen(() => import("./CardsPartner")), `${translateDefault("title", "cards")} - Partner`],
  ["CardsMap", hub, -1],
];

export const FavouritePartners = loadable(() => import("./partners/favourites"));

export { CardTicketTab } from "./CardTicketTab";
