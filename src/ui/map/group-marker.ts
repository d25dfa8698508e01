import type { ImageSourcePropType } from "react-native";
import type { LatLng, MapMarker } from "@/platform/map";
import { getClusterMarkerImages } from "@/services/markers";
import type { Group } from "./clusters";

const byCount = getClusterMarkerImages();
/** All groups larger than this look the same. */
const MOST = 400;

export const groupPicture = (count: number) => byCount[Math.min(count, MOST)] as ImageSourcePropType;

export const groupPictures = [...new Set(Object.values(byCount))];

/** The marker of the one place that a map is about. */
export const placeMarker = (coordinate: LatLng, label?: string): MapMarker => ({
  id: "place",
  coordinate,
  pictures: [{ source: getClusterMarkerImages(true) }],
  label,
});

/** The marker of a group, with the number of its members. Pressing it zooms in on one of them. */
export const groupMarker = (
  { id, count, coordinate, member }: Group,
  closeUpTo: (member: LatLng) => void,
): MapMarker => ({
  id,
  coordinate,
  pictures: [{ source: groupPicture(count) }],
  label: String(count),
  onPress: () => closeUpTo(member),
});
