import { translateDefault } from "@/i18n";
import { loadable, partsOf } from "@/ui/screen/loadable";
import type { RouteRow } from "@/ui/screen/route";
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
  ["CardsPartner", part("CardsPartner"), `${translateDefault("title", "cards")} - Partner`],
  ["CardsMap", hub, -1],
];

export { codeFolded } from "./ticket/code";

/** The partners with a star, for the screen of all that has one. */
export const FavouritePartners = part("FavouritePartners");

/** The tickets that the phone has kept, for when there is no network. They come with the sheet that shows their code. */
export const KeptTickets = loadable(async () => {
  const [{ KeptTickets }] = await Promise.all([load(), SheetScroll.preload()]);
  return { default: KeptTickets };
});
