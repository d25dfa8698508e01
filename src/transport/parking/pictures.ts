import { pictures } from "@assets/pictures/parking";
import type { ImageSourcePropType } from "react-native";
import type { ParkingPlace } from "./places";

const all: Partial<Record<string, ImageSourcePropType>> = pictures;
/** The highest number with a picture of its own. It stands for all higher numbers too. */
const MOST = 10;

/** The marker of a place, with the number of free spaces. */
export function placePicture({ free, isArrow }: ParkingPlace, isChosen: boolean): ImageSourcePropType {
  if (isArrow) return pictures["parking/arrow"];
  const look = isChosen ? "chosen" : free > 0 ? "free" : "taken";
  return all[`parking/${look}-${Math.min(free, MOST)}`] ?? {};
}

export const spacePicture = (isFree: boolean): ImageSourcePropType =>
  all[`parking/space-${isFree ? "free" : "taken"}`] ?? {};

export const placePictures = Object.values(pictures);
