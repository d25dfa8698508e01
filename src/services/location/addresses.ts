import { api } from "../api";
import type { RequestOptions } from "../http";
import { filled, from, list, readReply, record, text } from "../replies";
import type { Id } from "../values";

/** Coordinates are texts, as the geocoder writes them. */
export interface Place {
  lat: string;
  lng: string;
  address: string;
}

/** The address without the country. */
const shortened = (name: string) => name.replace(", Poland", "").replace(", Polska", "").trim();

const found = list(
  from(
    { lat: filled, lon: filled, display_name: text },
    ({ lat, lon, display_name }): Place => ({ lat, lng: lon, address: shortened(display_name) }),
  ),
);
const named = record({}, { display_name: text });

/** What is at a place: an empty text if there is no address, and nothing if the geocoder doesn't answer. */
export async function nameAt(at: { lat: Id; lng: Id }, options?: RequestOptions) {
  const reply = readReply(await api.geocode.getAddressByCoordsOSM(at, options), named);
  return reply && (reply.display_name ?? "");
}

/** Gives false if there is no address there, and nothing if the geocoder doesn't answer. */
export async function getAddressByCoordsOSM<Degrees extends number | string>(
  lat: Degrees,
  lng: Degrees,
  options?: RequestOptions,
) {
  const name = await nameAt({ lat, lng }, options);
  if (name === undefined) return;
  return name ? { coords: { lat, lng }, address: shortened(name) } : false;
}

/** The place that fits an address best, or with `list` all that fit; false when there is none. */
export async function getCoordsByAddressOSM(
  address: string,
  list: true,
  options?: RequestOptions,
): Promise<Place[] | false>;
export async function getCoordsByAddressOSM(
  address: string,
  list?: false,
  options?: RequestOptions,
): Promise<Place | false>;
export async function getCoordsByAddressOSM(address: string, list = false, options?: RequestOptions) {
  const places = readReply(await api.geocode.getCoordsByAddressOSM(address, options), found) ?? [];
  const [best = false] = places;
  return best && list ? places : best;
}
