import { api } from "../api";
import type { Hit } from "../api/geocode";
import type { RequestOptions } from "../http";

/** Coordinates are texts, as the geocoder writes them. */
export interface Place {
  lat: string;
  lng: string;
  address: string;
}

/** The address without the country. */
const shortened = (name: string) => name.replace(", Poland", "").replace(", Polska", "").trim();

const placeOf = ({ lat, lon, display_name }: Hit): Place => ({
  lat,
  lng: lon,
  address: shortened(display_name),
});

/** Gives false if there is no address there, and nothing if the geocoder doesn't answer. */
export async function getAddressByCoordsOSM<Degrees extends number | string>(
  lat: Degrees,
  lng: Degrees,
  options?: RequestOptions,
) {
  const { data: reply } = await api.geocode.getAddressByCoordsOSM({ lat, lng }, options);
  if (!reply) return;
  const name = reply.display_name;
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
  const { data: hits } = await api.geocode.getCoordsByAddressOSM(address, options);
  const places = Array.isArray(hits) ? hits.map(placeOf) : [];
  const [best = false] = places;
  return best && list ? places : best;
}
