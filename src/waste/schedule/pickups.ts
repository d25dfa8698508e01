import { filled, id, number, type Read, record } from "@/services/replies";
import { type Id, isSameId } from "@/services/values";

/** A pickup of one kind of waste, from the houses of one kind. */
export const pickupDay = record(
  {
    /** As 2030-01-31. */
    date_of_collect: filled,
    type_id: number,
  },
  { building_type_id: id },
);
export interface PickupDay extends Read<typeof pickupDay> {}

/** The days for one kind of house, or all of them if none is given. */
export const ofBuildingType = (days: readonly PickupDay[], buildingTypeId?: Id) =>
  buildingTypeId ? days.filter((day) => isSameId(day.building_type_id, buildingTypeId)) : days;

/** The next day after today for each kind of waste. */
export function nextPickups(days: readonly PickupDay[], today: string) {
  const next = new Map<number, string>();
  for (const { date_of_collect: day, type_id } of days)
    if (day > today && day < (next.get(type_id) ?? "9999")) next.set(type_id, day);
  return next;
}
