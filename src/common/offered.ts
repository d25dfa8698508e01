import { pictures } from "@assets/pictures";
import { DateTime } from "luxon";
import type { ImageSourcePropType } from "react-native";
import { type StoredName, secureStorage } from "@/platform/storage";
import { cityRegion, settings } from "./settings";

/** Members that `Common` offers, but the app itself doesn't use. */
export const offered = {
  baseUrl: settings.web,
  proxyURL: settings.api,
  transportURL: settings.transport,
  srodowiskoUrl: settings.environmentService,
  translateServerAccessToken: settings.translationToken,
  transportServerAccessToken: settings.transportToken,
  package: settings.androidPackage,
  forcePng: true,
  svg: {} as Record<string, undefined>,
  region: cityRegion,
  daylight: "night",
  lastTimeBackPressed: 0,
  IOSMarkerSize: 50,
  isImageMarkers: () => false,
  getSecureStoreItemAsyncSafe: (key: StoredName) => secureStorage.get(key),
  getMonthNumFromTS: (seconds: number) => DateTime.fromSeconds(seconds).month - 1,
  getYear: (seconds: number) => DateTime.fromSeconds(seconds).toFormat("yyyy"),
  getDay: (seconds: number) => DateTime.fromSeconds(seconds).toFormat("dd"),
  /** The picture, or a placeholder if a server's record has no address. */
  prepareImageSource: (source: ImageSourcePropType | { uri?: string } | string | null | undefined | false) =>
    !source || (typeof source === "object" && !("uri" in source && source.uri) && !Array.isArray(source))
      ? pictures["placeholder/event"]
      : source,
};
