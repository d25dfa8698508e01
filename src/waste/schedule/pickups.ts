import { type Id, isSameId } from "@/services/values";

/** The lorry comes to the houses of one kind. */
export interface PickupDay {
  /** As 2030-01-31. */
  date_of_collect: string;
  type_id: number;
  building_type_id: Id;
}

/** Without a kind of house: the days of all of them. */
export const ofBuildingType = (days: readonly PickupDay[], buildingTypeId?: Id) =>
  buildingTypeId ? days.filter((day) => isSameId(day.building_type_id, buildingTypeId)) : days;

/** For each kind of waste the next day after today. */
export function nextPickups(days: readonly PickupDay[], today: string) {
  const next = new Map<number, string>();
  for (const { date_of_collect: day, type_id } of days)
    if (day > today && day < (next.get(type_id) ?? "9999")) next.set(type_id, day);
  return next;
}
