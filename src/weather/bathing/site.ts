import { DateTime } from "luxon";
import { Common, settings } from "@/common";
import type { LatLng } from "@/ui/map";
import { minutes } from "../codes";

type Measured = number | string;

/** A bathing site as the city sends it. If a value is missing, the site isn't shown. */
export interface BathingSite {
  id: string;
  title: string;
  address: string;
  center: readonly [longitude: Measured, latitude: Measured];
  /** 10:00 - 18:00 */
  opening_hours: string;
  /** 01/06/2026 - 31/08/2026 */
  season: string;
  /** The length of the shore. */
  length: Measured;
  /** The sea or the lake where it is. */
  area: string;
  classification: readonly { year: number | string; img: string; status: string }[];
  infrastructure: readonly { img: string; name: string }[];
  organizer: string;
  station: string;
  rank: { value: string; quality_test_date: string; quality_next_test_date: string };
  water_profile: string;
  water_profile_url: string;
  water_profile_download: string;
  weather_date: string;
  air_temperature: Measured;
  water_temperature: Measured;
  wind_speed: Measured;
  /** The colour of the flag, in Polish. */
  flag: string;
}

const described = [
  ...(["title", "address", "opening_hours", "season", "length", "area", "organizer", "station"] as const),
  ...(["water_profile", "water_profile_url", "water_profile_download", "weather_date", "flag"] as const),
];
/** These can be 0: without wind, or at the freezing point. */
const measured = ["air_temperature", "water_temperature", "wind_speed"] as const;

function isWhole(site: Partial<BathingSite> | null): site is BathingSite {
  if (!site) return false;
  const { center, classification, infrastructure, rank } = site;
  return (
    described.every((field) => site[field]) &&
    measured.every((field) => (site[field] ?? "") !== "") &&
    (center?.length ?? 0) >= 2 &&
    Array.isArray(classification) &&
    Array.isArray(infrastructure) &&
    Boolean(rank?.value && rank.quality_test_date && rank.quality_next_test_date)
  );
}

/** The complete sites, in the order of their numbers. */
export const sitesIn = (pools: Record<string, Partial<BathingSite> | null>): BathingSite[] =>
  Object.entries(pools).flatMap(([id, site]) => (isWhole(site) ? { ...site, id } : []));

/** Whether it is outside the opening hours or the season. Times that can't be read don't count. */
export function isClosed({ opening_hours, season }: BathingSite, now: DateTime = DateTime.now()): boolean {
  const [opens = Number.NaN, closes = Number.NaN] = opening_hours.split(" - ").map(minutes);
  const [first, last] = season.split(" - ").map((day) => DateTime.fromFormat(day.trim(), "dd/MM/yyyy"));
  const minute = now.hour * 60 + now.minute;
  return (
    minute < opens ||
    minute > closes ||
    Boolean(first && now < first.startOf("day")) ||
    Boolean(last && now > last.endOf("day"))
  );
}

/** The white flag flies, and the site is open. */
export const isGood = (site: BathingSite) => site.flag === "Biała" && !isClosed(site);

export const placeOf = ({ center: [longitude, latitude] }: BathingSite): LatLng => ({
  latitude: Number(latitude),
  longitude: Number(longitude),
});

export const pictureOf = ({ id }: BathingSite) => ({
  uri: `${settings.api}/weather/poolpic/${settings.bathingPictures[id] ?? settings.bathingPicture}.jpg?debug=${Common.debugSrv}`,
});

/** The number of the app's own picture for a class of water. Undefined if the address means none of the four. */
export const classIn = (address: string) => /[1-4](?=\.png)/i.exec(address)?.[0];

/** The number of the picture for something that a site offers. Unknown ones get 1. */
export function signFor(address: string): number {
  const number = Number.parseInt(String(address).replace(settings.bathingSigns, ""), 10);
  if (number === 21) return 10;
  return number >= 1 && number <= 20 ? number : 1;
}
