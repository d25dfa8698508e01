import { pictures } from "@assets/pictures";
import { DateTime } from "luxon";
import type { ImageSourcePropType } from "react-native";

export const isIOS = () => false;
export const isImageMarkers = () => false;

/** The picture, or a placeholder if a server's record has no address. */
export const prepareImageSource = (
  source: ImageSourcePropType | { uri?: string } | string | null | undefined | false,
) =>
  !source || (typeof source === "object" && !("uri" in source && source.uri) && !Array.isArray(source))
    ? pictures["placeholder/event"]
    : source;

/** Gives a word for a date "DD.MM.YYYY" of today, tomorrow or the day after; any other text stays. */
export function dateToWord(text: string): string {
  const days = ["Dziś", "Jutro", "Pojutrze"];
  return (
    days.find((_, ahead) => DateTime.now().plus({ days: ahead }).toFormat("dd.MM.yyyy") === text) ?? text
  );
}

export const getMonthNumFromTS = (seconds: number) => DateTime.fromSeconds(seconds).month - 1;
export const getYear = (seconds: number) => DateTime.fromSeconds(seconds).toFormat("yyyy");
export const getDay = (seconds: number) => DateTime.fromSeconds(seconds).toFormat("dd");
