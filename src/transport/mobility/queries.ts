import type { AlertKey } from "@/i18n";
import { answers } from "@/services/answers";
import { api } from "@/services/api";
import type { RequestOptions } from "@/services/http";
import { from } from "@/services/replies";
import { askForChanges, unlessRefused } from "@/transport/section";
import { type Fleet, feed, fleetAfter } from "./feed";

const transportCarsUpdatePeriod = 45_000;

const queryKey = ["transport", "shared vehicles"];
const known = () => answers.getQueryData<Fleet>(queryKey);

/** All vehicles that can be rented in the city. */
export const sharedVehicles = {
  queryKey,
  staleTime: transportCarsUpdatePeriod,
  every: transportCarsUpdatePeriod,
  ask: (options: RequestOptions) => askForChanges(api.transport.cars, known()?.key, options),
  read: unlessRefused(from(feed, (reply) => fleetAfter(reply, known()))),
  alerts: ["TRANSPORT_CARS_NETWORK_FAILED_ERROR", "TRANSPORT_CARS_NETWORK_UKNOWN_ERROR"] as [
    AlertKey,
    AlertKey,
  ],
  tellsWhy: true,
};
