import { DateTime } from "luxon";

export const isIOS = () => false;

/** Gives a word for a date "DD.MM.YYYY" of today, tomorrow or the day after; any other text stays. */
export function dateToWord(text: string): string {
  const days = ["Dziś", "Jutro", "Pojutrze"];
  return (
    days.find((_, ahead) => DateTime.now().plus({ days: ahead }).toFormat("dd.MM.yyyy") === text) ?? text
  );
}
