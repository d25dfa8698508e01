import { pictures } from "@assets/pictures/parking";
import type { ImageSourcePropType } from "react-native";
import type { Place } from "./places";

const all: Partial<Record<string, ImageSourcePropType>> = pictures;
/** So many free spaces have a picture of their own; that of the last one stands for more too. */
const MOST = 10;

/** A place on the map, with how many of its spaces are free. */
export function placePicture({ free, isArrow }: Place, isChosen: boolean): ImageSourcePropType {
  if (isArrow) return pictures["parking/arrow"];
  const look = isChosen ? "chosen" : free > 0 ? "free" : "taken";
  return all[`parking/${look}-${Math.min(free, MOST)}`] ?? {};
}

export const spacePicture = (isFree: boolean): ImageSourcePropType =>
  all[`parking/space-${isFree ? "free" : "taken"}`] ?? {};

export const placePictures = Object.values(pictures);
