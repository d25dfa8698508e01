import { Common, settings } from "@/common";
import { address, given, type Lang } from "./address";
import { requests, type WhenFocused } from "./client";

export const weather = {
  get: (whenFocused: WhenFocused) => requests.get(whenFocused, "/weather/list"),
};

/** The bathing places. */
export const pools = {
  get: (whenFocused: WhenFocused) => requests.get(whenFocused, "/weather/pools"),
};

export const education = {
  getLectionNameFilter: (whenFocused: WhenFocused) => requests.get(whenFocused, "/education/filter"),
};

/** The translator knows the app, not the person. */
const requestConfig = { headers: { Authorization: `Bearer ${Common.translateServerAccessToken}` } };

export const translations = {
  requestConfig,
  translate: (
    whenFocused: WhenFocused,
    content: string,
    content2: string,
    mode: number | false = false,
    lang?: Lang | false,
    lang2?: Lang | false,
  ) =>
    requests.post(
      whenFocused,
      "/translate",
      { content, content2, mode, lang: given(lang), lang2: given(lang2) },
      requestConfig,
    ),
};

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
