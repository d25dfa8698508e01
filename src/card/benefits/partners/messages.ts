import { sayServiceIsOff } from "@/services/location";

/** The resident asked for the own position, but the phone's location service stays off. */
export const sayLocationIsOff = (screen: string) =>
  sayServiceIsOff("CARDS_MAP_SERVICE_LOCATION_ERROR", "cards-map-service-location", screen);
