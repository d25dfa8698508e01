import { sayServiceIsOff } from "@/services/location";

/** The person wants to see where they are, and the phone's location service stays off. */
export const sayLocationIsOff = (screen: string) =>
  sayServiceIsOff("FILLINGS_MAP_SERVICE_LOCATION_ERROR", "fillings-map-service-location", screen);
