import { say } from "@/services/say";

/** The person wants to see where they are, and the phone's location service stays off. */
export const sayLocationIsOff = (screen: string) =>
  say("CARDS_MAP_SERVICE_LOCATION_ERROR", {
    whenFocused: screen,
    alertTag: "cards-map-service-location",
    alertDoNotShowAgain: true,
  });
