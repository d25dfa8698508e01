import { sayServiceIsOff } from "@/services/location";

/** The person wants to see where they are, and the phone's location service stays off. */
export const sayLocationIsOff = (screen: string) =>
  sayServiceIsOff("CARDS_MAP_SERVICE_LOCATION_ERROR", "cards-map-service-location", screen);
