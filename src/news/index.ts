import { translateDefault } from "@/i18n";
import { placeholder, type RouteRow, screen } from "@/ui/route";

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
