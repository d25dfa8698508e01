/*
 * The resident card: the tabs of the section `Cards`.
 *
 * - A card or a ticket that is checked lies in a `<PullUp>`, a sheet over its tab.
 * - The tickets are kept on the phone (`services/session/ticket.ts`) and shown from there first, so that an inspector can
 *   scan the code without a network.
 * - An inspector may be reading a code that is pulled up. What would replace the screen waits: `await whenCodeIsFolded()`.
 * - What the resident can get for a discount is one answer (`useCoupon`), wherever the discount is shown. The list of all
 *   discounts brings its first value.
 */

import { translateDefault } from "@/i18n";
import type { RouteTable } from "@/services/routes";
import { partsOf } from "@/ui/screen/parts-of";
import { SheetScroll } from "@/ui/sheet";
import type { PartnerRecord } from "./partners/partner";

const load = () => import("./screens");
const part = partsOf(load);
const hub = part("Cards");

declare module "@/services/routes" {
  interface Routes {
    Cards: {
      mode?: string;
      mode_set_time?: number;
      /** Opens the resident's own card in the tab of the family. */
      showOwnCard?: boolean;
      showOwnCardSetTime?: number;
      cardsNotification?: boolean;
    };
    CardsList: undefined;
    CardsPartner: { partner: Pick<PartnerRecord, "id">; showOnMap?: boolean };
    CardsMap: undefined;
  }
}

export const routes = {
  Cards: [hub, -1],
  CardsList: [hub, -1],
  CardsPartner: [part("CardsPartner"), `${translateDefault("title", "cards")} - Partner`],
  CardsMap: [hub, -1],
} satisfies RouteTable;

export { whenCodeIsFolded } from "./ticket/code";

/** The partners with a star, for the screen of all favourites. */
export const FavouritePartners = part("FavouritePartners");

/**
 * The tickets that the phone has kept, for when there is no network. They load together with the sheet that shows
 * their code.
 */
export const KeptTickets = partsOf(async () => {
  await SheetScroll.preload();
  return load();
})("KeptTickets");
