import { sayServiceIsOff } from "@/services/location";

/** Without the location service a map of stops can't show what is around the person. */
export const sayLocationIsOff = (screen: string) =>
  sayServiceIsOff("BUS_STOPS_SERVICE_LOCATION_ERROR", "transport-cars-service-location", screen);
