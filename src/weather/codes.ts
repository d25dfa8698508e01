import { pictures } from "@assets/pictures";
import type { ImageSourcePropType } from "react-native";
import type { weathers } from "@/i18n/words/weathers";

type Title = keyof typeof weathers;

const CLEAR: Title = "Czyste niebo";

/** The titles of weather under a partly open sky, by day and by night. */
const open: [numbers: string, day: Title, night: Title][] = [
  ["01", CLEAR, CLEAR],
  ["02", "Pogodnie", "Pogodnie"],
  ["03", "Częściowe zachmurzenie", "Częściowe zachmurzenie"],
  ["05", "Deszcz z słońcem", "Deszcz z księżycem"],
  ["06 24 25", "Burza ze słońcem", "Burza z księżycem"],
  ["07 20", "Deszcz ze śniegiem ze słońcem", "Deszcz ze śniegiem z księżycem"],
  ["08", "Śnieg ze słońcem", "Śnieg z księżycem"],
  ["21 29 45", "Śnieżyca ze słońcem", "Śnieżyca z księżycem"],
  ["26 43", "Grad ze słońcem", "Grad z księżycem"],
  ["27", "Ulewa ze śniegiem ze słońcem", "Ulewa ze śniegiem z księżycem"],
  ["28", "Słaby śnieg z burzą ze słońcem", "Słaby śnieg z burzą z księżycem"],
  ["40", "Przelotne opady ze słońcem", "Przelotne opady z księżycem"],
  ["41", "Ulewa ze słońcem", "Ulewa z księżycem"],
  ["42", "Przelotny deszcz ze śniegiem ze słońcem", "Przelotny deszcz ze śniegiem z księżycem"],
  ["44", "Niewielkie opady śniegu ze słońcem", "Niewielkie opady śniegu z księżycem"],
];

/** The titles of weather under a covered sky, the same by day and by night. */
const covered: [numbers: string, title: Title][] = [
  ["04", "Pochmurnie"],
  ["09", "Deszcz"],
  ["10", "Ulewa"],
  ["11 22 31", "Burza"],
  ["12", "Deszcz ze śniegiem"],
  ["13", "Śnieg"],
  ["14 23 33 34 50", "Śnieżyca"],
  ["15", "Mgła"],
  ["30", "Przelotny deszcz z burzą"],
  ["32", "Ulewa ze śniegiem i burzą"],
  ["46", "Przelotne opady"],
  ["47", "Przelotny deszcz ze śniegiem"],
  ["48", "Ulewa ze śniegiem"],
  ["49", "Niewielkie opady śniegu"],
];

const titles = new Map<string, Title>([
  ...open.flatMap(([numbers, day, night]) =>
    numbers.split(" ").flatMap((number): [string, Title][] => [
      [`yr${number}d`, day],
      [`yr${number}n`, night],
    ]),
  ),
  ...covered.flatMap(([numbers, title]) =>
    numbers
      .split(" ")
      .flatMap((number) => ["", "d", "n"].map((time): [string, Title] => [`yr${number}${time}`, title])),
  ),
]);

/** The weather in words, in Polish. The catalogue of texts translates them. */
export const getWeatherTitle = (code: string): Title => titles.get(code) ?? CLEAR;

/** The codes of another service from which the city may take its forecast, with the codes used here. */
const otherService: Record<string, string> = {
  "01": "01",
  "02": "02",
  "03": "03",
  "04": "04",
  "09": "41",
  "10": "05",
  "11": "06",
  "13": "08",
  "50": "15",
};

/** Minutes of the day, from 04:32 or 04:32:00. */
export const minutes = (time: string) => 60 * Number(time.slice(0, 2)) + Number(time.slice(3, 5));

type Time = string | null;

/** Whether a slot is between sunrise and sunset. Without these times, the code's last letter decides. */
export function isDayAuto(code: string, sunrise?: Time, sunset?: Time, slotTime?: string): boolean {
  if (!sunrise || !sunset || !slotTime) return code.indexOf("d", 1) > 0;
  const slot = minutes(slotTime.slice(11));
  return minutes(sunrise) < slot && slot < minutes(sunset);
}

/** The icon of a weather code. Unknown codes get a clear sky. */
export function getWeatherIconPngAuto(
  code: unknown,
  sunrise?: Time,
  sunset?: Time,
  slotTime?: string,
): ImageSourcePropType {
  const text = String(code);
  const isDay = isDayAuto(text, sunrise, sunset, slotTime);
  const [, family, digits = "", letter = ""] = /^(yr)?(\d\d)([dn]?)$/.exec(text) ?? [];
  const number = family ? digits : letter && otherService[digits];
  const time = letter || number === "04" ? (isDay ? "d" : "n") : "";
  const all: Record<string, ImageSourcePropType | undefined> = pictures;
  return all[`weather/${number}`] ?? all[`weather/${number}${time}`] ?? pictures["weather/01d"];
}
