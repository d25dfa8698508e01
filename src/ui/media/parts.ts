export { default as GalleryGalleryUniversal } from "./GalleryGalleryUniversal";
export { default as GalleryList } from "./GalleryList";
export { default as Gallery } from "./gallery";
export { default as VideoGalleryPreviewProper } from "./VideoGalleryPreviewProper";
export { default as VideoPlayer } from "./video-player";
