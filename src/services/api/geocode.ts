import { Common, settings } from "@/common";
import { httpRequest, type RequestOptions } from "../http";
import { address, type Id } from "./address";

/** The geocoder asks every app for its name and version. */
const getNominatimConfig = () => ({ headers: { "User-Agent": `Morvik_pl_${Common.buildVersion}` } });

const get = (path: string, parameters: Record<string, Id>, options?: RequestOptions) =>
  httpRequest({
    url: settings.geocoder + address(path, { ...parameters, format: "jsonv2" }),
    ...options,
    ...getNominatimConfig(),
  });

export const geocode = {
  getNominatimConfig,
  getCoordsByAddressOSM: (text: string, options?: RequestOptions) =>
    get("search.php", { q: text.replace("Poland, ", "") }, options),
  getAddressByCoordsOSM: ({ lat, lng }: { lat: Id; lng: Id }, options?: RequestOptions) =>
    get("reverse.php", { lat, lon: lng }, options),
};
