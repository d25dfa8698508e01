import { pictures } from "@assets/pictures/weather";
import type { ImageSourcePropType } from "react-native";
import { settings } from "@/common";
import { isDayAuto } from "../codes";

type Season = "winter" | "spring" | "summer" | "autumn";

/** What can be seen in each weather. Clouds, rain, snow and wind have two strengths: "2" marks the stronger one. */
const sightsOf: [codes: string, sights: string][] = [
  ["01", ""],
  ["02 03", "clouds"],
  ["04", "clouds2"],
  ["05 40", "rain clouds"],
  ["06 24", "rain storm clouds"],
  ["07 42", "snow rain clouds"],
  ["08 44", "snow clouds"],
  ["09 46", "rain clouds2"],
  ["10", "rain2 clouds2"],
  ["11 30", "rain2 storm clouds2"],
  ["12 47", "snow rain clouds2"],
  ["13 49", "snow clouds2"],
  ["14 33", "snow storm clouds2"],
  ["15", "clouds2 mist"],
  ["20 26", "snow rain storm clouds"],
  ["21 28", "snow storm clouds"],
  ["22", "rain storm clouds2"],
  ["23 31", "snow rain storm clouds2"],
  ["25", "rain2 storm clouds"],
  ["27", "snow2 rain2 storm clouds"],
  ["29", "snow2 storm clouds"],
  ["32", "snow rain2 storm clouds2"],
  ["34", "snow2 storm clouds2"],
  ["41", "rain2 clouds"],
  ["43", "snow rain2 clouds"],
  ["45", "snow2 clouds"],
  ["48", "snow rain2 clouds2"],
  ["50", "snow2 clouds2"],
];

const sightsByCode = new Map(
  sightsOf.flatMap(([codes, sights]) => codes.split(" ").map((code) => [code, sights.split(" ")] as const)),
);

/** The city's pictures of a season by day or by night, in the order of their numbers there. */
const remote: [name: string, sights: string][] = [
  ["czyste_niebo", ""],
  ["czesciowe_zachmurzenie", "clouds"],
  ["duze_zachmurzenie", "clouds2"],
  ["deszcz", "rain"],
  ["ulewa", "rain2"],
  ["mgla", "mist"],
  ["burza", "storm"],
  ["burza_deszcz", "rain storm"],
  ["wietrznie", "wind"],
  ["wietrznie_deszcz", "rain wind"],
  ["huragan", "wind2"],
  ["huragan_deszcz", "rain wind2"],
];

/** The pictures of the winter are part of the app. */
const winter: [name: string, sights: string][] = [
  ["clear", ""],
  ["clouds", "clouds"],
  ["overcast", "clouds2"],
  ["snow", "snow"],
  ["heavy-snow", "snow2"],
  ["mist", "mist"],
  ["storm", "storm"],
  ["storm-snow", "snow storm"],
  ["sleet", "snow rain"],
  ["rain", "rain"],
  ["gale", "wind2"],
];
const winterDay: typeof winter = [...winter, ["hail-snow", "snow hail"]];
const winterNight: typeof winter = [
  ["aurora", "aurora"],
  ...winter,
  ["gale-snow", "snow wind2"],
  ["hail-snow", "snow hail"],
  ["hail", "hail"],
];

const folders = {
  spring: { polish: "WIOSNA", day: "WIOSNA_SPRING" },
  summer: { polish: "LATO", day: "LATO_SUMMER" },
  autumn: { polish: "JESIEN", day: "JESIEN_AUTUMN" },
};

interface Landscape {
  source: ImageSourcePropType;
  sights: string[];
}

function landscapesOf(season: Season, isDay: boolean): Landscape[] {
  if (season === "winter")
    return (isDay ? winterDay : winterNight).map(([name, sights]) => ({
      source: pictures[`landscape/winter-${isDay ? "day" : "night"}-${name}`] ?? {},
      sights: sights.split(" "),
    }));
  const { polish, day } = folders[season];
  const [folder, prefix] = isDay ? [day, polish] : [`__NOC_${polish}`, `NOC_${polish}`];
  return remote.map(([name, sights], index) => ({
    source: { uri: `${settings.api}/weather-fs/${folder}/${index + 1}_${prefix}_${name}.png` },
    sights: sights.split(" "),
  }));
}

/** Points for what both the weather and the picture show. If its strengths differ, half of them count. */
const shared = { snow: 2, rain: 4, wind: 8, clouds: 2 };
/** Points for each of these if both show it, or neither does. */
const agreed = { hail: 2, storm: 2, mist: 1, aurora: 1 };

function likeness(now: readonly string[], picture: readonly string[]) {
  let points = 0;
  for (const [sight, worth] of Object.entries(shared)) {
    const ofSight = (seen: string) => seen === sight || seen === `${sight}2`;
    const [one, other] = [now.find(ofSight), picture.find(ofSight)];
    if (one && other) points += one === other ? worth : worth / 2;
  }
  for (const [sight, worth] of Object.entries(agreed))
    if (now.includes(sight) === picture.includes(sight)) points += worth;
  return points;
}

const seasonOf = (month: number): Season =>
  (["winter", "spring", "summer", "autumn"] as const)[Math.floor((month % 12) / 3)] ?? "winter";

const windSights = (speed: number) => (speed >= 35 ? ["wind2"] : speed >= 20 ? ["wind"] : []);

/** The landscape most like the current weather. Of several equal ones it is the first. */
export function getWeatherPicturePngAuto(
  code: string,
  wind: number,
  sunrise: string | null | undefined,
  sunset: string | null | undefined,
  slotTime: string,
): ImageSourcePropType | undefined {
  const [, number = ""] = /^yr(\d\d)/.exec(code) ?? [];
  const now = [...(sightsByCode.get(number) ?? []), ...windSights(wind)];
  const all = landscapesOf(
    seasonOf(Number(slotTime.slice(5, 7))),
    isDayAuto(code, sunrise, sunset, slotTime),
  );
  const points = all.map(({ sights }) => likeness(now, sights));
  return all[points.indexOf(Math.max(...points))]?.source;
}
