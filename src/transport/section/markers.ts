import { pictures } from "@assets/pictures";
import type { ImageSourcePropType } from "react-native";
import { getClusterMarkerImages } from "@/services/markers";

/** From farther away, the city's stops and vehicles would cover its map. */
export const minZoomLevel = 14;

let numbered: Record<string, ImageSourcePropType> = {};

/**
 * The pictures of lines and numbered stops are so many that only those who need them load them: a page that draws some
 * opens once they are there.
 *
 *     const Page = loadable(withMarkers(() => import("./page")));
 */
export const withMarkers =
  <Page>(load: () => Promise<Page>) =>
  async () => {
    const [page, { pictures }] = await Promise.all([load(), import("@assets/pictures/transport-markers")]);
    numbered = pictures;
    return page;
  };

/** So many numbers have a picture of their own; the last one stands for all beyond. */
const MOST = 120;

/** A numbered stop on a way: still ahead, the one that counts now, or already passed. */
export function getPathMarkerSource(
  number: number,
  isAhead = false,
  isCurrent = false,
): ImageSourcePropType | undefined {
  const look = isAhead ? "ahead" : isCurrent ? "current" : "passed";
  return numbered[`path/${look}-${number > 0 && number < MOST ? number : MOST}`];
}

const lineMarker = (name = "") => numbered[`line/${name}`] ?? numbered["line/other"];

/** A vehicle that carries the name of its line. */
export const vehicleLook = (isTram: boolean | undefined, line?: string) => ({
  pictures: [{ source: pictures[isTram ? "transport-marker/tram" : "transport-marker/bus"] }],
  sign: lineMarker(line),
  /** The middle of its round body, not of the picture. */
  anchor: { x: 0.5, y: 0.48 },
});

/** From here on all groups look the same. */
const MOST_COUNTED = 400;
let counts: Record<number, ImageSourcePropType> | undefined;

/** How many things stand there, to be drawn over the picture of what they are. */
export function countPicture(count: number): ImageSourcePropType {
  counts ??= getClusterMarkerImages("blue");
  return counts[Math.min(count, MOST_COUNTED)] ?? {};
}
