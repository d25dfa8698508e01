import type { AlertKey } from "@/i18n";
import { api } from "@/services/api";
import { anything, filledList, from, id, list, type Read, record, text } from "@/services/replies";
import { together } from "@/ui/answer/together";
import { useAnswer } from "@/ui/answer/use-answer";

const buildingType = record({ id, name: text });
export interface BuildingType extends Read<typeof buildingType> {}

/** A kind of waste that is collected on certain days. The name of its picture says what that shows. */
const round = record({ id, name: text }, { img: text });
export interface Round extends Read<typeof round> {}

/** Those who get reminders, as the city lists them after a change. */
export const subscribers = from({ subscribers: list(anything) }, (reply) => reply.subscribers);

const alerts: [AlertKey, AlertKey] = ["NETWORK_RETRY_TITLE", "NETWORK_RETRY_TITLE"];

/** The kinds of houses and of waste, both needed to order reminders. */
export const useChoices = () =>
  together(
    useAnswer({
      queryKey: ["building types of reminders"],
      staleTime: Number.POSITIVE_INFINITY,
      ask: (options) => api.wastes.getSubscriptionBuildingTypes(options),
      // Without a name, nobody knows what it is.
      read: from(filledList(buildingType), (types) => types.filter(({ name }) => name)),
      alerts,
    }),
    useAnswer({
      queryKey: ["rounds of reminders"],
      staleTime: Number.POSITIVE_INFINITY,
      ask: (options) => api.wastes.getSubscriptionScheduleTypes(options),
      read: filledList(round),
      alerts,
    }),
  );
