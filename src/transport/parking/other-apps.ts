import { settings } from "@/common";
import { canOpenLink } from "@/platform/links";
import type { LatLng } from "@/ui/map";

interface Trip {
  lat: number;
  lon: number;
  /** The name of the place, encoded for an address; empty if it has none. */
  name: string;
  own?: LatLng;
}

interface App {
  title: string;
  /** If the phone can open this address, the app is installed. */
  prefix: string;
  /** The whole address, or what follows `prefix`. */
  link: (trip: Trip) => string;
}

const { mapsSite, navigationApps: known } = settings;

const apps: App[] = [
  {
    title: "Apple Maps",
    prefix: "applemaps://",
    link: ({ lat, lon, name }) => `?sll=${lat},${lon}&q=${name || "Location"}`,
  },
  {
    title: "Google Maps",
    prefix: mapsSite,
    link: ({ lat, lon, name }) => `dir/?api=1&destination=${name || `${lat},${lon}`}`,
  },
  {
    title: "Citymapper",
    prefix: "citymapper://",
    link: ({ lat, lon, name }) => `directions?endcoord=${lat},${lon}${name && `&endname=${name}`}`,
  },
  {
    title: "Uber",
    prefix: "uber://",
    link: ({ lat, lon, name }) =>
      `?action=setPickup&dropoff[latitude]=${lat}&dropoff[longitude]=${lon}${name && `&dropoff[nickname]=${name}`}&pickup=my_location`,
  },
  {
    title: "Lyft",
    prefix: "lyft://",
    link: ({ lat, lon }) => `ridetype?id=lyft&destination[latitude]=${lat}&destination[longitude]=${lon}`,
  },
  { title: "The Transit App", prefix: "transit://", link: ({ lat, lon }) => `directions?to=${lat},${lon}` },
  {
    title: "TruckMap",
    prefix: "truckmap://",
    link: ({ lat, lon }) => `${known.truckMap}place/${lat},${lon}`,
  },
  {
    title: "Waze",
    prefix: "waze://",
    link: ({ lat, lon, name }) => `?ll=${lat},${lon}&navigate=yes${name && `&q=${name}`}`,
  },
  {
    title: "Yandex.Navi",
    prefix: "yandexnavi://",
    link: ({ lat, lon }) => `build_route_on_map?lat_to=${lat}&lon_to=${lon}`,
  },
  {
    title: "Moovit",
    prefix: "moovit://",
    link: ({ lat, lon, name }) => `directions?dest_lat=${lat}&dest_lon=${lon}${name && `&dest_name=${name}`}`,
  },
  {
    title: "Yandex Maps",
    prefix: `yandexmaps://${known.yandexMaps}`,
    link: ({ lat, lon }) => `?pt=${lon},${lat}`,
  },
  {
    title: "Yandex Taxi",
    prefix: "yandextaxi://",
    link: ({ lat, lon }) =>
      `route?end-lat=${lat}&end-lon=${lon}&appmetrica_tracking_id=${known.yandexTaxiTracking}`,
  },
  { title: "Kakao Maps", prefix: "kakaomap://", link: ({ lat, lon }) => `look?p=${lat},${lon}` },
  {
    title: known.mapyczName,
    prefix: "mapycz://",
    link: ({ lat, lon }) => `${known.mapycz}/zakladni?x=${lon}&y=${lat}&source=coor&id=${lon},${lat}`,
  },
  {
    title: "Maps Me",
    prefix: "mapsme://",
    link: ({ lat, lon, name, own }) =>
      `route?${own ? `sll=${own.latitude},${own.longitude}&` : ""}saddr= &dll=${lat},${lon}&daddr=${name}&type=vehicle`,
  },
  { title: "OsmAnd", prefix: "osmand.geo://", link: ({ lat, lon }) => `?q=${lat},${lon}` },
  {
    title: "Gett",
    prefix: "gett://",
    link: ({ lat, lon }) => `order?pickup=my_location&dropoff_latitude=${lat}&dropoff_longitude=${lon}`,
  },
  {
    title: "Naver Map",
    prefix: known.naverCaller ? "nmap://" : "nmap-disabled://",
    link: ({ lat, lon }) => `map?lat=${lat}&lng=${lon}&appname=${known.naverCaller}`,
  },
  {
    title: "2GIS",
    prefix: `dgis://${known.dgis}`,
    link: ({ lat, lon }) => `routeSearch/to/${lon},${lat}/go`,
  },
  {
    title: "Liftago",
    prefix: "lftgpas://",
    link: ({ lat, lon, name }) =>
      `order?destinationLat=${lat}&destinationLon=${lon}${name && `&destinationName=${name}`}`,
  },
];

/** The address that opens an app with the way to a place. */
export function linkTo(
  { prefix, link }: App,
  { latitude: lat, longitude: lon }: LatLng,
  name = "",
  own?: LatLng,
) {
  const rest = link({ lat, lon, name: encodeURIComponent(name), own });
  return /^https?:/.test(rest) ? rest : prefix + rest;
}

/** The navigation apps that are installed. */
export async function appsOnPhone(): Promise<App[]> {
  const there = await Promise.all(apps.map(({ prefix }) => canOpenLink(prefix)));
  return apps.filter((_, i) => there[i]);
}
