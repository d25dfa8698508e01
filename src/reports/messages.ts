import { say } from "@/services/say";

/** The person wants to see where they are, and the phone's location service stays off. */
export const sayLocationIsOff = (screen: string) =>
  say("FILLINGS_MAP_SERVICE_LOCATION_ERROR", {
    whenFocused: screen,
    alertTag: "fillings-map-service-location",
    alertDoNotShowAgain: true,
  });
