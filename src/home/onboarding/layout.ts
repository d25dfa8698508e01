import { Common } from "@/common";

/** Where a slide's text begins, and how high its picture is when it is as wide as the slide. */
export function slideLayout(width: number) {
  const { scaleEnabled, scaleWidth, scaleHeight } = Common;
  return {
    textTop: scaleEnabled ? scaleHeight - 240 : Math.min(1.2 * scaleWidth, scaleHeight - 0.7 * scaleWidth),
    pictureHeight: (width * 1233) / 1024,
  };
}
