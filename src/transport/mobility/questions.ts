import type { AlertKey } from "@/i18n";
import { answers } from "@/services/answers";
import { api } from "@/services/api";
import { type RequestOptions, replyData } from "@/services/http";
import { unlessRefused } from "@/transport/section";
import { type FeedReply, type Fleet, fleetAfter } from "./feed";

export const transportCarsUpdatePeriod = 45_000;

const queryKey = ["transport", "shared vehicles"];
const known = () => answers.getQueryData<Fleet>(queryKey);

/** Everything once, then what has changed. */
async function askForNews(options: RequestOptions) {
  const key = known()?.key;
  if (key !== undefined) {
    const result = await api.transport.cars.getUpdate(key, options);
    // Whoever comes back after hours may be told that nobody remembers her key.
    if (!replyData(result)?.message) return result;
  }
  return api.transport.cars.getInitial(options);
}

/** All that can be rented in the city. */
export const sharedVehicles = {
  queryKey,
  staleTime: transportCarsUpdatePeriod,
  every: transportCarsUpdatePeriod,
  ask: askForNews,
  read: unlessRefused((reply: FeedReply) => fleetAfter(reply, known())),
  alerts: ["TRANSPORT_CARS_NETWORK_FAILED_ERROR", "TRANSPORT_CARS_NETWORK_UKNOWN_ERROR"] as [
    AlertKey,
    AlertKey,
  ],
  tellsWhy: true,
};
