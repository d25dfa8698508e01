import type { ImageSourcePropType } from "react-native";
import { getMarkerFillingsImages, getMarkerImages } from "@/services/markers";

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

/** Every picture that the map of reports may draw for a single one. */
export const markerPictures = (): ImageSourcePropType[] => [
  ...Object.values(getMarkerFillingsImages()),
  categoryMarker(),
];
