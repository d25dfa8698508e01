import { useSyncExternalStore } from "react";
import { Common } from "@/common";
import { Changes } from "@/ui/changes";
import type { GalleryOpenRequest } from "@/ui/media";

const changes = new Changes();

/** One thing that can lie over the whole app. */
class Overlay<Content> {
  content: Content | false = false;
  private onClosed?: () => void;

  /** What is open stays as it is until it closes. */
  set = (content: Content | false) => {
    if (content) this.content ||= content;
    else if (this.content) this.content = false;
    else this.finish();
    changes.announce();
  };

  setCloseCallBack = (callback: () => void) => {
    this.onClosed = callback;
  };

  /** It is off the screen, whoever took it away. */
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

export const useOverlay = <Content>(overlay: Overlay<Content>) =>
  useSyncExternalStore(changes.subscribe, () => overlay.content);

/** Whether pictures or a film lie over the whole app. */
export const isMediaOpen = () => Boolean(gallery.content || video.content);
export const onMediaChange = changes.subscribe;
export const useMediaOpen = () => useSyncExternalStore(changes.subscribe, isMediaOpen);

/** Whoever goes to another screen wants to see it. */
export function closeMedia() {
  if (gallery.content) gallery.set(false);
  if (video.content) video.set(false);
}
