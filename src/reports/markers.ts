import type { ImageSourcePropType } from "react-native";
import { getMarkerFillingsImages, getMarkerImages } from "@/services/markers";

type Pictures = ReturnType<typeof getMarkerFillingsImages>;

/** By the name of the category. Some categories have several names. */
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

/** All pictures of single reports on the map. */
export const markerPictures = (): ImageSourcePropType[] => [
  ...Object.values(getMarkerFillingsImages()),
  categoryMarker(),
];
