import { useSyncExternalStore } from "react";
import { Common } from "@/common";
import { Changes } from "../changes";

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

const changes = new Changes();

/** The gallery or the video player, which can lie over the whole app. */
class Overlay<Content> {
  content: Content | false = false;
  private onClosed?: () => void;

  /** What is open isn't replaced: it stays until it closes. */
  set = (content: Content | false) => {
    if (content) this.content ||= content;
    else if (this.content) this.content = false;
    else this.finish();
    changes.announce();
  };

  setCloseCallBack = (callback: () => void) => {
    this.onClosed = callback;
  };

  /** Called when it has left the screen, for whatever reason. */
  onGone = () => {
    this.content = false;
    changes.announce();
    this.finish();
  };

  private finish() {
    const { onClosed } = this;
    this.onClosed = undefined;
    onClosed?.();
  }
}

export const gallery = new Overlay<GalleryOpenRequest>();
export const video = new Overlay<string>();

Common.setGalleryTopLevel = gallery.set;
Common.setGalleryTopLevelCloseCallBack = gallery.setCloseCallBack;
Common.setVideoTopLevel = video.set;
Common.setVideoTopLevelCloseCallBack = video.setCloseCallBack;

/**
 * Shows pictures over the whole app. The screens beneath keep their size and their places, also when the phone is turned.
 * `onClose` runs once the pictures are gone.
 */
export function openGallery(request: GalleryOpenRequest, onClose = () => {}) {
  Common.setGalleryTopLevelCloseCallBack(onClose);
  Common.setGalleryTopLevel(request);
}

/** Plays a film over the whole app, just as `openGallery` shows pictures. */
export function openVideo(address: string, onClose = () => {}) {
  Common.setVideoTopLevelCloseCallBack(onClose);
  Common.setVideoTopLevel(address);
}

export const useOverlay = <Content>(overlay: Overlay<Content>) =>
  useSyncExternalStore(changes.subscribe, () => overlay.content);

/** Whether pictures or a film lie over the whole app. */
export const isMediaOpen = () => Boolean(gallery.content || video.content);
export const onMediaChange = changes.subscribe;
export const useMediaOpen = () => useSyncExternalStore(changes.subscribe, isMediaOpen);

/** For when another screen opens, which would be hidden beneath. */
export function closeMedia() {
  if (gallery.content) gallery.set(false);
  if (video.content) video.set(false);
}
