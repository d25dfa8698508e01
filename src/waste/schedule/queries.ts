import { useQuery } from "@tanstack/react-query";
import { api } from "@/services/api";
import { useLang } from "@/services/context";
import { filledList, from } from "@/services/replies";
import { useAnswer, useMayAsk } from "@/ui/answer/use-answer";
import { choice, getSelectedAreaId, getSelectedBuildingTypeId } from "./home";
import { ofBuildingType, pickupDay } from "./pickups";

export interface Home {
  areaId?: number;
  buildingTypeId?: number;
}

/** The home for which the schedule is asked. Pages about all houses of the district leave out the kind of house. */
export function useHome(withBuildingType: boolean) {
  const { t } = useLang();
  return useQuery({
    queryKey: ["home of the waste schedule", withBuildingType],
    enabled: useMayAsk(),
    queryFn: async (): Promise<Home> => ({
      areaId: await getSelectedAreaId(t),
      buildingTypeId: withBuildingType ? await getSelectedBuildingTypeId(t) : undefined,
    }),
  });
}

export const useSchedule = (home: Home) =>
  useAnswer({
    queryKey: ["waste schedule", home],
    ask: (options) => api.wastes.getSchedule(home, options),
    read: from({ data: filledList(pickupDay) }, ({ data }) => ofBuildingType(data, home.buildingTypeId)),
    alerts: ["WASTES_SCHEDULE_NETWORK_FAILED_ERROR", "WASTES_SCHEDULE_NETWORK_UNKNOWN_ERROR"],
  });

/** The kinds of waste that are collected on certain days. */
export const useScheduleTypes = () =>
  useAnswer({
    queryKey: ["types of the waste schedule"],
    staleTime: Number.POSITIVE_INFINITY,
    ask: (options) => api.wastes.getScheduleTypes(options),
    read: from({ data: filledList(choice) }, ({ data }) => data),
    alerts: ["WASTES_SCHEDULE_TYPES_NETWORK_FAILED_ERROR", "WASTES_SCHEDULE_TYPES_NETWORK_UNKNOWN_ERROR"],
  });
