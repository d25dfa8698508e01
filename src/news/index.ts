import { translateDefault } from "@/i18n";
import type { Id } from "@/services/values";
import type { GalleryItem, GalleryOpenRequest } from "@/ui/media";
import { placeholder, type RouteRow, screen } from "@/ui/route";

declare module "@/services/routes" {
  interface Routes {
    Articles: { mode?: "news"; category_id?: Id; category_set_time?: number };
    Event: { id: Id };
    Alerts: undefined;
    Events: { date?: number };
    Article: {
      id?: Id;
      category_id?: Id;
      mode?: "alert";
      forced_loader_url?: string;
      prevNextList?: boolean;
      prevNextListIds?: readonly Id[];
    };
    GalleryList: { gallery?: GalleryItem[] };
    GalleryGalleryUniversal: Partial<GalleryOpenRequest>;
    VideoGalleryPreviewProper: { url?: string };
    Favorites: undefined;
  }
}

export const routes: readonly RouteRow[] = [
  ["Articles", placeholder, -1],
  ["Event", placeholder],
  ["Alerts", placeholder, translateDefault("alerts", "articles")],
  ["Events", placeholder, translateDefault("title", "events")],
  ["Article", placeholder, -1],
  ["GalleryList", screen(() => import("./GalleryList"))],
  ["GalleryGalleryUniversal", screen(() => import("./GalleryGalleryUniversal"))],
  ["VideoGalleryPreviewProper", screen(() => import("./VideoGalleryPreviewProper"))],
  ["Favorites", placeholder, translateDefault("favs", "articles")],
];

export { closeMedia, isMediaOpen, onMediaChange, useMediaOpen } from "./media/host";
export { TopLevelMediaHost } from "./media/top-level";
