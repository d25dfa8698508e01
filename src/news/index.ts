import type { ComponentProps, ComponentType } from "react";
import { translateDefault } from "@/i18n";
import type { Id } from "@/services/values";
import { loadable } from "@/ui/loadable";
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
      /** An announcement, not an article. */
      mode?: "alert";
      /** Where its neighbours are looked for, unless the list that it was opened from comes along. */
      category_id?: Id;
      prevNextList?: boolean;
      prevNextListIds?: readonly Id[];
      /** For developers: where the post comes from. */
      forced_loader_url?: string;
    };
    GalleryList: { gallery?: readonly GalleryItem[] };
    GalleryGalleryUniversal: Partial<GalleryOpenRequest>;
    VideoGalleryPreviewProper: { url?: string };
    Favorites: undefined;
  }
}

type Parts = typeof import("./screens");

const part = <Name extends keyof Parts>(name: Name) =>
  loadable<ComponentProps<Parts[Name]>>(async () => ({
    default: (await import("./screens"))[name] as ComponentType<ComponentProps<Parts[Name]>>,
  }));

export const routes: readonly RouteRow[] = [
  ["Articles", part("Articles"), -1],
  ["Event", placeholder],
  ["Alerts", part("Alerts"), translateDefault("alerts", "articles")],
  ["Events", placeholder, translateDefault("title", "events")],
  ["Article", part("Article"), -1],
  ["GalleryList", screen(() => import("./GalleryList"))],
  ["GalleryGalleryUniversal", screen(() => import("./GalleryGalleryUniversal"))],
  ["VideoGalleryPreviewProper", screen(() => import("./VideoGalleryPreviewProper"))],
  ["Favorites", placeholder, translateDefault("favs", "articles")],
];

/** Parts for the screens of other features, drawn in a `<Suspense>`. */
export const ArticlesList = part("ArticlesList");
export const ArticleView = part("ArticleView");
export const GalleryThumbButton = part("GalleryThumbButton");
export const PictureHeader = part("PictureHeader");
export const PlaceButton = part("PlaceButton");

export { ANNOUNCEMENTS, type ContentPost } from "./articles/post";
export { closeMedia, isMediaOpen, onMediaChange, useMediaOpen } from "./media/host";
export { TopLevelMediaHost } from "./media/top-level";
