import { translateDefault } from "@/i18n";
import type { RouteTable } from "@/services/routes";
import type { Id } from "@/services/values";
import { partsOf } from "@/ui/screen/parts-of";
import type { Choice } from "./events/queries";

declare module "@/services/routes" {
  interface Routes {
    Articles: { mode?: "news"; category_id?: Id; category_set_time?: number };
    Event: {
      id: Id;
      /** The list in which it stands: the ids, or the choice of a day's events. */
      among?: readonly Id[] | Choice;
    };
    Alerts: undefined;
    /** The time of an event on the chosen day, in milliseconds. */
    Events: { date?: number };
    Article: {
      id?: Id;
      /** Set for an announcement. */
      mode?: "alert";
      /** The category whose neighbours are swiped, unless the list itself is given. */
      category_id?: Id;
      prevNextList?: boolean;
      prevNextListIds?: readonly Id[];
      /** For developers: the address of the post. */
      forced_loader_url?: string;
    };
    Favorites: undefined;
  }
}

const part = partsOf(() => import("./screens"));

export const routes = {
  Articles: [part("Articles"), -1],
  Event: [part("Event")],
  Alerts: [part("Alerts"), translateDefault("alerts", "articles")],
  Events: [part("Events"), translateDefault("title", "events")],
  Article: [part("Article"), -1],
  Favorites: [part("Favorites"), -1],
} satisfies RouteTable;

/** For screens of other features. They have to be drawn in a `<Suspense>`. */
export const ArticlesList = part("ArticlesList");
export const ArticleView = part("ArticleView");
export const DateBox = part("DateBox");
export const GalleryThumbButton = part("GalleryThumbButton");
export const PagesOfList = part("PagesOfList");
export const PictureHeader = part("PictureHeader");
export const PlaceButton = part("PlaceButton");

export { ANNOUNCEMENTS, type ContentPost, contentPost } from "./articles/post";
