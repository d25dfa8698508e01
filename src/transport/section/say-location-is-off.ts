import { sayServiceIsOff } from "@/services/location";

/** For maps and lists of stops that were to show the user's surroundings. */
export const sayLocationIsOff = (screen: string) =>
  sayServiceIsOff("BUS_STOPS_SERVICE_LOCATION_ERROR", "transport-cars-service-location", screen);
