import { translateDefault } from "@/i18n";
import { placeholder, type RouteRow } from "@/ui/route";

export const routes: readonly RouteRow[] = [
  ["Articles", placeholder, -1],
  ["Event", placeholder],
  ["Alerts", placeholder, translateDefault("alerts", "articles")],
  ["Events", placeholder, translateDefault("title", "events")],
  ["Article", placeholder, -1],
  ["GalleryList", placeholder],
  ["GalleryGalleryUniversal", placeholder],
  ["VideoGalleryPreviewProper", placeholder],
  ["Favorites", placeholder, translateDefault("favs", "articles")],
];
