import { Common } from "@/common";

export interface GalleryItem {
  /** The caption; it may hold HTML. */
  title?: string | null;
  /** The picture's address. */
  name: string;
}

export interface GalleryOpenRequest {
  gallery: readonly GalleryItem[];
  /** The picture that shows first. */
  index: number;
}

declare module "@/common" {
  /** The gallery and the video player that lie over the whole app. `false` closes them. */
  interface CommonRecord {
    setGalleryTopLevel: (request: GalleryOpenRequest | false) => void;
    /** Runs once, when the gallery closes next. */
    setGalleryTopLevelCloseCallBack: (callback: () => void) => void;
    setVideoTopLevel: (address: string | false) => void;
    /** Runs once, when the player closes next. */
    setVideoTopLevelCloseCallBack: (callback: () => void) => void;
  }
}

export function openGallery(request: GalleryOpenRequest, onClose = () => {}) {
  Common.setGalleryTopLevelCloseCallBack(onClose);
  Common.setGalleryTopLevel(request);
}

export function openVideo(address: string, onClose = () => {}) {
  Common.setVideoTopLevelCloseCallBack(onClose);
  Common.setVideoTopLevel(address);
}
