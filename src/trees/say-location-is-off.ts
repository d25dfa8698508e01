import { sayServiceIsOff } from "@/services/location";

/** The map of proposals says the same as that of the resident card's partners. */
export const sayLocationIsOff = (screen: string) =>
  sayServiceIsOff("CARDS_MAP_SERVICE_LOCATION_ERROR", "cards-map-service-location", screen);
