import { pictures } from "@assets/pictures";
import type { ImageSourcePropType } from "react-native";
import { getClusterMarkerImages } from "@/services/markers";

/** Below this zoom level, stops and vehicles would cover the map. */
export const minZoomLevel = 14;

let numbered: Record<string, ImageSourcePropType> = {};

/**
 * Loads the pictures of lines and numbered stops before a page. There are so many that only the pages that draw them
 * load them.
 *
 *     const part = partsOf(withMarkers(() => import("./parts")));
 */
export const withMarkers =
  <Page>(load: () => Promise<Page>) =>
  async () => {
    const [page, { pictures }] = await Promise.all([load(), import("@assets/pictures/transport-markers")]);
    numbered = pictures;
    return page;
  };

/** The highest number with a picture of its own. It stands for all higher numbers too. */
const MOST = 120;

/** A numbered stop of a trip: ahead, current or passed. */
export function getPathMarkerSource(
  number: number,
  isAhead = false,
  isCurrent = false,
): ImageSourcePropType | undefined {
  const look = isAhead ? "ahead" : isCurrent ? "current" : "passed";
  return numbered[`path/${look}-${number > 0 && number < MOST ? number : MOST}`];
}

const lineMarker = (name = "") => numbered[`line/${name}`] ?? numbered["line/other"];

/** A vehicle with the name of its line. */
export const vehicleLook = (isTram: boolean | undefined, line?: string) => ({
  pictures: [{ source: pictures[isTram ? "transport-marker/tram" : "transport-marker/bus"] }],
  sign: lineMarker(line),
  /** The middle of the vehicle's round body, not of the picture. */
  anchor: { x: 0.5, y: 0.48 },
});

/** All larger groups look the same. */
const MOST_COUNTED = 400;
let counts: Record<number, ImageSourcePropType> | undefined;

/** The number of things in a group, drawn over their picture. */
export function countPicture(count: number): ImageSourcePropType {
  counts ??= getClusterMarkerImages("blue");
  return counts[Math.min(count, MOST_COUNTED)] ?? {};
}
