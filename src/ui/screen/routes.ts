import type { RouteTable } from "@/services/routes";
import type { GalleryItem, GalleryOpenRequest } from "@/ui/media";
import { partsOf } from "@/ui/screen/parts-of";
import type { TextReaderParameters } from "../TextReader";

declare module "@/services/routes" {
  interface Routes {
    TextReader: TextReaderParameters;
    GalleryList: { gallery?: readonly GalleryItem[] };
    GalleryGalleryUniversal: Partial<GalleryOpenRequest>;
    VideoGalleryPreviewProper: { url?: string };
  }
}

const media = partsOf(() => import("../media/parts"));

export const routes = {
  TextReader: [partsOf(() => import("../TextReader"))("default")],
  GalleryList: [media("GalleryList")],
  GalleryGalleryUniversal: [media("GalleryGalleryUniversal")],
  VideoGalleryPreviewProper: [media("VideoGalleryPreviewProper")],
} satisfies RouteTable;
