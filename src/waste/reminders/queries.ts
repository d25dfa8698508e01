import { api } from "@/services/api";
import type { Id } from "@/services/values";
import { useAnswer } from "@/ui/use-answer";

export interface BuildingType {
  id: Id;
  name: string;
}

/** A kind of waste that the lorry fetches by turns. */
export interface Round extends BuildingType {
  /** Where its picture is; the name says what it shows. */
  img?: string;
}

const listed = <Entry>(list: Entry[]) => (Array.isArray(list) && list.length > 0 ? list : undefined);
const alerts = ["ALERTS_NETWORK_FAILED_ERROR", "ALERTS_NETWORK_FAILED_ERROR"] as const;

/** Both lists, without which nobody can be reminded of anything. */
export function useChoices() {
  const types = useAnswer({
    queryKey: ["building types of reminders"],
    staleTime: Number.POSITIVE_INFINITY,
    ask: (options) => api.wastes.getSubscriptionBuildingTypes(options),
    read: listed<BuildingType>,
    alerts: [...alerts],
  });
  const rounds = useAnswer({
    queryKey: ["rounds of reminders"],
    staleTime: Number.POSITIVE_INFINITY,
    ask: (options) => api.wastes.getSubscriptionScheduleTypes(options),
    read: listed<Round>,
    alerts: [...alerts],
  });
  return {
    data: types.data && rounds.data && { types: types.data, rounds: rounds.data },
    alert: types.alert ?? rounds.alert,
    refetch: () => Promise.all([!types.data && types.refetch(), !rounds.data && rounds.refetch()]),
  };
}
