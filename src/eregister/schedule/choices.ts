import { useState } from "react";
import { type Id, toggled } from "@/services/values";
import { daysLater } from "@/ui/calendar";
import { useChosenDay } from "@/ui/calendar/use-chosen-day";
import { nearestWeek, weeksWith } from "./weeks";

/** The day that a section shows, and whether the calendar for choosing it is open. */
export function useDayChoice() {
  const [day, choose] = useChosenDay();
  const [isOpen, setOpen] = useState(false);
  return { day, choose, isOpen, setOpen };
}

export type DayChoice = ReturnType<typeof useDayChoice>;

/** The week that a section shows: its Monday, and the rows in it. Weeks without rows are skipped. */
export function useWeekChoice<Row>(rows: readonly Row[], dayOf: (row: Row) => string) {
  const [chosen, choose] = useChosenDay();
  const weeks = weeksWith(rows.map(dayOf));
  const monday = weeks.includes(chosen) ? chosen : nearestWeek(weeks);
  const sunday = monday && daysLater(monday, 6);
  const isInWeek = (day: string) => monday && sunday && monday <= day && day <= sunday;
  return { weeks, monday, choose, rows: rows.filter((row) => isInWeek(dayOf(row))) };
}

export type WeekChoice<Row = unknown> = ReturnType<typeof useWeekChoice<Row>>;

/** The unfolded cards of a list. */
export function useUnfolded() {
  const [ids, setIds] = useState<readonly Id[]>([]);
  const isOpen = (id: Id) => ids.includes(id);
  const toggle = (id: Id) => setIds(toggled(ids, id));
  return { isOpen, toggle };
}
