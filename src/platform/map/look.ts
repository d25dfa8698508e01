/*
 * Turns a marker's pictures into boxes within the marker, whose size is that of its first picture.
 * The caller supplies the lookup of a picture's own size.
 */
import type { MapMarker, MarkerPicture } from "./types";

export interface PlacedPicture {
  picture: MarkerPicture;
  left: number;
  top: number;
  width: number;
  height: number;
}

/** Places a marker's pictures within it, and finds the point that stands on the coordinate. */
export function layOut(
  { pictures = [], anchor = { x: 0.5, y: 1 } }: MapMarker,
  ownSize: (picture: MarkerPicture) => { width: number; height: number },
) {
  const sizes = pictures.map((picture) => {
    // Asked for only if a side is missing; a given side still wins. With width 20 alone, the
    // height is the picture's own, not scaled.
    const own = picture.width && picture.height ? undefined : ownSize(picture);
    return { width: picture.width ?? own?.width ?? 0, height: picture.height ?? own?.height ?? 0 };
  });
  const { width, height } = sizes[0] ?? { width: 0, height: 0 };
  return {
    width,
    height,
    anchor: { x: anchor.x * width, y: anchor.y * height },
    placed: pictures.map((picture, i): PlacedPicture => {
      // Centred by default: 10 wide in a marker of 30 gives left 10. A wider picture gets a
      // negative left and sticks out.
      const size = sizes[i] ?? { width, height };
      return {
        picture,
        ...size,
        left: picture.left ?? (width - size.width) / 2,
        top: picture.top ?? (height - size.height) / 2,
      };
    }),
  };
}
