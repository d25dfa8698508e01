import { Common, settings } from "@/common";
import type { AlertKey } from "@/i18n";
import type { RequestOptions } from "@/services/http";
import {
  askToLocate,
  getAddressByCoordsOSM,
  getCoordsByAddressOSM,
  getCurrentPosition,
  type Place,
  tidiedAddress,
} from "@/services/location";
import { isAddressInAllowedCity } from "@/transport/section";
import type { LocatedAddress } from "./address";

/** The result of a search. It is empty if a message has already told the user why nothing was found. */
export type Found = { places?: LocatedAddress[]; alert?: AlertKey };

const tryCompleteAddress = (text: string) =>
  text.toLowerCase().includes("poland") ? text : `${text}, Poland`;

export function isCoordsInAllowedRange(lat: number, lng: number) {
  const { south, north, west, east } = settings.plannerServiceArea;
  return south <= lat && lat <= north && west <= lng && lng <= east;
}

const inServiceArea = (hits: readonly Place[]): LocatedAddress[] =>
  hits
    .filter(({ lat, lng }) => isCoordsInAllowedRange(Number(lat), Number(lng)))
    .map(({ address, lat, lng }) => ({ address, coords: { lat, lng } }));

/** The places in the service area that match an address, the best match first. */
export async function getCoordsByAddress(text: string, options: RequestOptions): Promise<Found> {
  const typed = text.trim();
  try {
    const hits = await getCoordsByAddressOSM(tryCompleteAddress(typed), true, options);
    if (!hits) return { alert: "ADDRESS_NOT_FOUND" };
    let places = inServiceArea(hits);
    // Many towns have a street of the same name, and the geocoder lists only some of them.
    if (places.length === 0) {
      const inCity = await getCoordsByAddressOSM(`${typed}, ${settings.cityName}`, true, options);
      places = inServiceArea(inCity || []);
    }
    return places.length > 0 ? { places } : { alert: "PLANNER_GEOCODE_OUT_OF_ALLOWED_RANGE" };
  } catch {
    return { alert: "PLANNER_GEOCODE_NETWORK_FAILED_ERROR" };
  }
}

/** The user's own place, if it is in or around the city. Without the name of a screen, the user isn't asked to allow it. */
export async function getCoordsByCurrentLocation(
  whenFocused: string | undefined,
  options: RequestOptions,
): Promise<Found> {
  if (whenFocused && !(await askToLocate({ whenFocused }))) return {};
  const position = await getCurrentPosition("getCoordsByCurrentLocation", Common.GPSSingleAge);
  if (!position) return { alert: "PLANNER_GEOCODE_NETWORK_FAILED_ERROR" };
  const { latitude, longitude } = position.coords;
  const found = await getAddressByCoordsOSM(latitude, longitude, options).catch(() => undefined);
  if (found === undefined) return { alert: "PLANNER_GEOCODE_NETWORK_FAILED_ERROR" };
  if (!found) return { alert: "PLANNER_LOCATION_TOO_OFTEN_ERROR" };
  if (!isAddressInAllowedCity(found.address)) return { alert: "PLANNER_LOCATION_ERROR" };
  return { places: [{ coords: found.coords, address: tidiedAddress(found.address) }] };
}
