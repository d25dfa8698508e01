import { settings } from "@/common";
import type { GalleryItem } from "./host";

/** For developers who open a gallery without pictures. */
export const sampleGallery = (count: number): GalleryItem[] =>
  Array.from({ length: count }, () => ({
    title: "This is a stub gallery item text. ".repeat(3).trim(),
    name: settings.samplePicture,
  }));
