import type { ImageSourcePropType } from "react-native";
import type { LatLng, MapMarker } from "@/platform/map";
import { getClusterMarkerImages } from "@/services/markers";
import type { Group } from "./clusters";

const byCount = getClusterMarkerImages();
/** From here on all groups look the same. */
const MOST = 400;

export const groupPicture = (count: number) => byCount[Math.min(count, MOST)] as ImageSourcePropType;

export const groupPictures = [...new Set(Object.values(byCount))];

/** Says what stands there, and how many. A press closes up on one of them. */
export const groupMarker = (
  { id, count, coordinate, member }: Group,
  closeUpTo: (member: LatLng) => void,
  name: string,
): MapMarker => ({
  id,
  coordinate,
  pictures: [{ source: groupPicture(count) }],
  label: `${name}: ${count}`,
  onPress: () => closeUpTo(member),
});
