import { translateDefault } from "@/i18n";
import type { Id } from "@/services/values";
import { partsOf } from "@/ui/screen/loadable";
import type { RouteRow } from "@/ui/screen/route";
import type { Choice } from "./events/queries";

declare module "@/services/routes" {
  interface Routes {
    Articles: { mode?: "news"; category_id?: Id; category_set_time?: number };
    Event: {
      id: Id;
      /** The list that it stands in: ids, or what there is on a day. */
      among?: readonly Id[] | Choice;
    };
    Alerts: undefined;
    /** The event's own time, in milliseconds. */
    Events: { date?: number };
    Article: {
      id?: Id;
      /** An announcement, not an article. */
      mode?: "alert";
      /** Where its neighbours are looked for, unless the list that it was opened from comes along. */
      category_id?: Id;
      prevNextList?: boolean;
      prevNextListIds?: readonly Id[];
      /** For developers: where the post comes from. */
      forced_loader_url?: string;
    };
    Favorites: undefined;
  }
}

const part = partsOf(() => import("./screens"));

export const routes: readonly RouteRow[] = [
  ["Articles", part("Articles"), -1],
  ["Event", part("Event")],
  ["Alerts", part("Alerts"), translateDefault("alerts", "articles")],
  ["Events", part("Events"), translateDefault("title", "events")],
  ["Article", part("Article"), -1],
  ["Favorites", part("Favorites"), -1],
];

/** Parts for the screens of other features, drawn in a `<Suspense>`. */
export const ArticlesList = part("ArticlesList");
export const ArticleView = part("ArticleView");
export const DateBox = part("DateBox");
export const GalleryThumbButton = part("GalleryThumbButton");
export const PagesOfList = part("PagesOfList");
export const PictureHeader = part("PictureHeader");
export const PlaceButton = part("PlaceButton");

export { ANNOUNCEMENTS, type ContentPost } from "./articles/post";
