import { beforeEach, expect, test, vi } from "vitest";
import { Common } from "@/common";
import { gallery, isMediaOpen, openGallery } from "./host";

const request = { gallery: [{ name: "/1.png" }], index: 0 };
const closed = vi.fn();

beforeEach(() => closed.mockClear());

test("the callback runs once, and only when the pictures are gone", () => {
  openGallery(request, closed);
  Common.setGalleryTopLevel(false);
  expect(isMediaOpen()).toBe(false);
  expect(closed).not.toHaveBeenCalled();
  gallery.onGone();
  gallery.onGone();
  expect(closed).toHaveBeenCalledOnce();
});

test("a lock that takes the pictures away closes them", () => {
  openGallery(request, closed);
  gallery.onGone();
  expect(isMediaOpen()).toBe(false);
  expect(closed).toHaveBeenCalledOnce();
});

test("pictures that are open stay, and only the latest callback runs", () => {
  openGallery(request, () => expect.unreachable());
  openGallery({ ...request, index: 1 }, closed);
  expect(gallery.content).toBe(request);
  gallery.onGone();
  expect(closed).toHaveBeenCalledOnce();
});

test("closing what isn't open runs the callback at once", () => {
  Common.setVideoTopLevelCloseCallBack(closed);
  Common.setVideoTopLevel(false);
  Common.setVideoTopLevel(false);
  expect(closed).toHaveBeenCalledOnce();
});
