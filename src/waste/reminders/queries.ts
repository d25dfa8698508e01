import type { AlertKey } from "@/i18n";
import { api } from "@/services/api";
import type { Id } from "@/services/values";
import { useAnswer } from "@/ui/answer/use-answer";
import { both } from "../both";
import { choosable } from "../choosable";

export interface BuildingType {
  id: Id;
  name: string;
}

/** A kind of waste that the lorry fetches by turns. */
export interface Round extends BuildingType {
  /** Where its picture is; the name says what it shows. */
  img?: string | null;
}

const alerts: [AlertKey, AlertKey] = ["NETWORK_RETRY_TITLE", "NETWORK_RETRY_TITLE"];

/** The kinds of houses and what is fetched from them, without which nobody can be reminded of anything. */
export const useChoices = () =>
  both(
    useAnswer({
      queryKey: ["building types of reminders"],
      staleTime: Number.POSITIVE_INFINITY,
      ask: (options) => api.wastes.getSubscriptionBuildingTypes(options),
      read: choosable<BuildingType>,
      alerts,
    }),
    useAnswer({
      queryKey: ["rounds of reminders"],
      staleTime: Number.POSITIVE_INFINITY,
      ask: (options) => api.wastes.getSubscriptionScheduleTypes(options),
      read: choosable<Round>,
      alerts,
    }),
  );
