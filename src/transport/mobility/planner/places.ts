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

/** The places that match an address, or only the best match. Places outside the service area are left out. */
export async function getCoordsByAddress(
  text: string,
  { onlyBest, ...options }: RequestOptions & { onlyBest: boolean },
): Promise<Found> {
  let hits: Place[] | false;
  try {
    hits = await getCoordsByAddressOSM(tryCompleteAddress(text.trim()), true, options);
  } catch {
    hits = false;
  }
  if (!hits) return { alert: "PLANNER_GEOCODE_NETWORK_FAILED_ERROR" };
  const places = hits
    .slice(0, onlyBest ? 1 : undefined)
    .filter(({ lat, lng }) => isCoordsInAllowedRange(Number(lat), Number(lng)))
    .map(({ address, lat, lng }) => ({ address, coords: { lat, lng } }));
  return places.length > 0 ? { places } : { alert: "PLANNER_GEOCODE_OUT_OF_ALLOWED_RANGE" };
}

/** The user's own place, if it is in or around the city. */
export async function getCoordsByCurrentLocation(
  whenFocused: string,
  options: RequestOptions,
): Promise<Found> {
  if (!(await askToLocate({ whenFocused }))) return {};
  const position = await getCurrentPosition("getCoordsByCurrentLocation", Common.GPSSingleAge);
  if (!position) return { alert: "PLANNER_GEOCODE_NETWORK_FAILED_ERROR" };
  const { latitude, longitude } = position.coords;
  const found = await getAddressByCoordsOSM(latitude, longitude, options).catch(() => undefined);
  if (found === undefined) return { alert: "PLANNER_GEOCODE_NETWORK_FAILED_ERROR" };
  if (!found) return { alert: "PLANNER_LOCATION_TOO_OFTEN_ERROR" };
  if (!isAddressInAllowedCity(found.address)) return { alert: "PLANNER_LOCATION_ERROR" };
  return { places: [{ coords: found.coords, address: tidiedAddress(found.address) }] };
}
