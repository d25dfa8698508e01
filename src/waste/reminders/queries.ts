import type { AlertKey } from "@/i18n";
import { api } from "@/services/api";
import type { Id } from "@/services/values";
import { together } from "@/ui/answer/together";
import { useAnswer } from "@/ui/answer/use-answer";
import { choosable } from "../choosable";

export interface BuildingType {
  id: Id;
  name: string;
}

/** A kind of waste that is collected on certain days. */
export interface Round extends BuildingType {
  /** The address of its picture, whose name says what it shows. */
  img?: string | null;
}

const alerts: [AlertKey, AlertKey] = ["NETWORK_RETRY_TITLE", "NETWORK_RETRY_TITLE"];

/** The kinds of houses and of waste, both needed to order reminders. */
export const useChoices = () =>
  together(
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
