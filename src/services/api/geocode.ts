import { Common, settings } from "@/common";
import { httpRequest, type RequestOptions } from "../http";
import { address, type Id } from "./address";

/** A place that the geocoder has found. */
export interface Hit {
  lat: string;
  lon: string;
  display_name: string;
}

/** The geocoder asks every app for its name and version. */
const getNominatimConfig = () => ({ headers: { "User-Agent": `Morvik_pl_${Common.buildVersion}` } });

const get = <Reply>(path: string, parameters: Record<string, Id>, options?: RequestOptions) =>
  httpRequest<Reply>({
    url: settings.geocoder + address(path, { ...parameters, format: "jsonv2" }),
    ...options,
    ...getNominatimConfig(),
  });

export const geocode = {
  getNominatimConfig,
  getCoordsByAddressOSM: (text: string, options?: RequestOptions) =>
    get<Hit[]>("search.php", { q: text.replace("Poland, ", "") }, options),
  getAddressByCoordsOSM: ({ lat, lng }: { lat: Id; lng: Id }, options?: RequestOptions) =>
    get<Partial<Hit>>("reverse.php", { lat, lon: lng }, options),
};
