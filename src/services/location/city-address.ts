import { settings } from "@/common";
import type { AlertKey } from "@/i18n";
import type { LatLng } from "@/platform/map";
import type { RequestOptions } from "../http";
import { getCoordsByAddressOSM, nameAt, type Place } from "./addresses";

const { cityName } = settings;

export const isInCity = (address: string) => address.toLowerCase().includes(cityName.toLowerCase());

/** Removes the country and the postcode, and the spaces and commas around them. */
export function tidiedAddress(found: string): string {
  let address = found
    .replace("Poland", "")
    .replace(/\d\d-\d{3}/, " ")
    .trim()
    .replace(/ {2,}/g, " ");
  while (address.includes(", ,")) address = address.replace(", ,", ",");
  return address.endsWith(",") ? address.slice(0, -1).trim() : address;
}

/** Also removes what every address in the city has: its name. */
export const cleanedAddress = (found: string) =>
  tidiedAddress(found.replace(cityName, "").replace("Polska", ""));

interface Found {
  address?: string;
  /** The message for the user, if there is something to say. */
  message?: AlertKey;
  /** The place doesn't count. */
  isOutside?: boolean;
}

const DROPPED: Found = { message: "FILLING_LOCATION_TOO_OFTEN_ERROR", isOutside: true };

/** The address of a point that the user has touched on the map. Only points in the city count. */
export async function findAddress(
  { latitude, longitude }: LatLng,
  withoutAddress: Found = DROPPED,
): Promise<Found> {
  try {
    const found = await nameAt({ lat: latitude, lng: longitude });
    if (found === undefined) return { message: "FILLING_GEOCODE_NETWORK_UKNOWN_ERROR" };
    if (!found) return withoutAddress;
    if (!isInCity(found)) return { message: "FILLING_LOCATION_ERROR", isOutside: true };
    return { address: cleanedAddress(found) };
  } catch {
    return { message: "FILLING_GEOCODE_NETWORK_FAILED_ERROR" };
  }
}

/** The places in the city that fit an address which somebody has typed. */
export async function findPlaces(
  typed: string,
  options: RequestOptions,
): Promise<{ places?: Place[]; message?: AlertKey }> {
  try {
    const hits = (await getCoordsByAddressOSM(`${typed}, ${cityName}`, true, options)) || [];
    const places = hits.filter(({ address }) => isInCity(address));
    return places.length > 0 ? { places } : { message: "ADDRESS_NOT_FOUND" };
  } catch {
    return { message: "FILLING_GEOCODE_NETWORK_FAILED_ERROR" };
  }
}
