import { DateTime } from "luxon";
import { Common, settings } from "@/common";
import { byKey, filled, from, list, number, type Read, record, text } from "@/services/replies";
import type { LatLng } from "@/ui/map";
import { minutes } from "../codes";

/** A bathing site. If a value is missing, it isn't shown. */
export const bathingSite = record({
  title: filled,
  address: filled,
  /** Longitude and latitude. */
  center: from(list(number), ([longitude, latitude]): LatLng | undefined =>
    longitude !== undefined && latitude !== undefined ? { latitude, longitude } : undefined,
  ),
  /** 10:00 - 18:00 */
  opening_hours: filled,
  /** 01/06/2026 - 31/08/2026 */
  season: filled,
  /** The length of the shore. */
  length: filled,
  /** The sea or the lake where it is. */
  area: filled,
  classification: list(record({ year: text }, { img: text, status: text })),
  infrastructure: list(record({ name: text }, { img: text })),
  organizer: filled,
  station: filled,
  rank: { value: filled, quality_test_date: filled, quality_next_test_date: filled },
  water_profile: filled,
  water_profile_url: filled,
  water_profile_download: filled,
  weather_date: filled,
  air_temperature: filled,
  water_temperature: filled,
  wind_speed: filled,
  /** The colour of the flag, in Polish. */
  flag: filled,
});
export interface BathingSite extends Read<typeof bathingSite> {
  id: string;
}

/** The complete sites, in the order of their numbers. */
export const sitesIn = from({ pools: byKey(bathingSite) }, ({ pools }): BathingSite[] =>
  Object.entries(pools).map(([id, site]) => ({ ...site, id })),
);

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

export const pictureOf = ({ id }: BathingSite) => ({
  uri: `${settings.api}/weather/poolpic/${settings.bathingPictures[id] ?? settings.bathingPicture}.jpg?debug=${Common.debugSrv}`,
});

/** The number of the app's own picture for a class of water. Undefined if the address means none of the four. */
export const classIn = (address = "") => /[1-4](?=\.png)/i.exec(address)?.[0];

/** The number of the picture for something that a site offers. Unknown ones get 1. */
export function signFor(address = ""): number {
  const number = Number.parseInt(address.replace(settings.bathingSigns, ""), 10);
  if (number === 21) return 10;
  return number >= 1 && number <= 20 ? number : 1;
}
