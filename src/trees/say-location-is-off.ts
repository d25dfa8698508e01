import { sayServiceIsOff } from "@/services/location";

/** The same message as on the map of the resident card's partners. */
export const sayLocationIsOff = (screen: string) =>
  sayServiceIsOff("CARDS_MAP_SERVICE_LOCATION_ERROR", "cards-map-service-location", screen);
