import { Common, settings } from "@/common";
import { address } from "./address";
import { requests, type WhenFocused } from "./client";

/** The geocoder asks every app for its name and version. */
const getNominatimConfig = () => ({ headers: { "User-Agent": `Morvik_pl_${Common.buildVersion}` } });

const geocoder = (path: string, parameters: Record<string, string | number>) =>
  settings.geocoder + address(path, { ...parameters, format: "jsonv2" });

export const geocode = {
  getNominatimConfig,
  getCoordsByAddressOSM: (whenFocused: WhenFocused, text: string) =>
    requests.getPure(
      whenFocused,
      geocoder("search.php", { q: text.replace("Poland, ", "") }),
      getNominatimConfig(),
    ),
  getAddressByCoordsOSM: (whenFocused: WhenFocused, lat: number | string, lon: number | string) =>
    requests.getPure(whenFocused, geocoder("reverse.php", { lat, lon }), getNominatimConfig()),
};
