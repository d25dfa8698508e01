import { sayServiceIsOff } from "@/services/location";

/** Says what can't be done while the phone's location service is off. */
export const sayLocationIsOff = (screen: string) =>
  sayServiceIsOff("FILLINGS_MAP_SERVICE_LOCATION_ERROR", "fillings-map-service-location", screen);
