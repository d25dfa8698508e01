import type { ImageSourcePropType } from "react-native";
import { getClusterMarkerImages, getMarkerFillingsImages, getMarkerImages } from "@/services/markers";
import type { Group, LatLng, MapMarker } from "@/ui/map";

type Pictures = ReturnType<typeof getMarkerFillingsImages>;

/** By the category's name; some have more than one. */
const names: Record<string, keyof Pictures> = {
  Drogi: "drogi",
  Transport: "transport",
  Uszkodzenia: "uszkodzenia",
  "Uszkodzenia i wandalizm": "uszkodzenia",
  Zieleń: "zielen",
  Zwierzęta: "zwierzeta",
  Pozostałe: "siec",
  Sieć: "siec",
  Odpady: "smieci",
  Plaża: "plaza",
  Awaria: "awaria",
  Sygnalizacja: "sygnalizacja",
  "Sygnalizacja świetlna": "sygnalizacja",
  Latarnie: "latarnie",
};

export const markedCategories = Object.keys(names);

export function categoryMarker(category = ""): ImageSourcePropType {
  const name = Object.hasOwn(names, category) && names[category];
  return name ? getMarkerFillingsImages()[name] : getMarkerImages().medical;
}

/** From here on all groups look the same. */
const MOST = 400;

export const groupPicture = (count: number) =>
  getClusterMarkerImages()[Math.min(count, MOST)] as ImageSourcePropType;

/** Says how many reports stand there. A press closes up on one of them. */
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

/** Every picture that the map of reports may draw. */
export const markerPictures = (): ImageSourcePropType[] => [
  ...Object.values(getMarkerFillingsImages()),
  categoryMarker(),
  ...[...Array(30).keys()].map((index) => groupPicture(index + 1)),
  ...[50, 100, 200, 300, MOST].map(groupPicture),
];
