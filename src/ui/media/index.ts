export {
  closeMedia,
  type GalleryItem,
  type GalleryOpenRequest,
  isMediaOpen,
  onMediaChange,
  openGallery,
  openVideo,
  useMediaOpen,
} from "./host";
export { TopLevelMediaHost } from "./top-level";
