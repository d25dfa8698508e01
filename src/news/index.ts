import { translateDefault } from "@/i18n";
import { placeholder, type RouteRow, screen } from "@/ui/route";

export const routes: readonly RouteRow[] = [
  ["Articles", screen(() => import("./Articles")), -1],
  ["Event", placeholder],
  ["Alerts", screen(() => import("./Alerts")), translateDefault("alerts", "articles")],
  ["Events", placeholder, translateDefault("title", "events")],
  ["Article", screen(() => import("./Article")), -1],
  ["GalleryList", screen(() => import("./GalleryList"))],
  ["GalleryGalleryUniversal", screen(() => import("./GalleryGalleryUniversal"))],
  ["VideoGalleryPreviewProper", screen(() => import("./VideoGalleryPreviewProper"))],
  ["Favorites", placeholder, translateDefault("favs", "articles")],
];

export { ArticleView } from "./articles/article-view";
export { ArticlesList } from "./articles/articles-list";
export { GalleryThumbButton } from "./articles/gallery-thumb";
export { PictureHeader, PlaceButton } from "./articles/picture-header";
export { ANNOUNCEMENTS, type ContentPost } from "./articles/post";
export { closeMedia, isMediaOpen, onMediaChange, useMediaOpen } from "./media/host";
export { TopLevelMediaHost } from "./media/top-level";
