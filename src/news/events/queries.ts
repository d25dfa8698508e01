import { DateTime } from "luxon";
import { api } from "@/services/api";
import { useLang } from "@/services/context";
import { type Id, withoutNulls } from "@/services/values";
import { useAnswer, usePages } from "@/ui/answer/use-answer";
import { FRESH, useStarred } from "../articles/queries";
import { ALL_CATEGORIES, eventCategories } from "./categories";
import type { Event } from "./event";

/** A day, such as 2026-05-10, and one category or all. */
export interface Choice {
  day: string;
  category: number;
}

const ofEvents = ["EVENTS_NETWORK_FAILED_ERROR", "EVENTS_NETWORK_UKNNOWN_ERROR"] as const;

export function useEventsOn({ day, category }: Choice) {
  const lang = useLang().lang.title;
  return usePages({
    queryKey: ["events", day, category],
    staleTime: FRESH,
    ask: (page, options) =>
      api.events.getList(
        {
          date: DateTime.fromISO(day).toFormat("dd.MM.yyyy"),
          category: category === ALL_CATEGORIES ? eventCategories.map(({ id }) => id).join(",") : category,
          page,
          lang,
        },
        options,
      ),
    read: ({ events }: { events?: Event[] }) => events?.map(withoutNulls),
    alerts: [...ofEvents],
  });
}

export const useStarredEvents = () => useStarred<Event>("FAVORITES_EVENTS", ofEvents);

export function useEvent({ id, isAhead }: { id: Id; isAhead: boolean }) {
  const lang = useLang().lang.title;
  return useAnswer({
    queryKey: ["event", String(id)],
    staleTime: FRESH,
    ask: ({ once, ...options }) =>
      api.events.getEvents({ ids: id, lang }, { ...options, once: once || isAhead }),
    read: ({ posts }: { posts?: Event[] }) => posts?.map(withoutNulls)[0],
    alerts: ["EVENT_NETWORK_FAILED_ERROR", "EVENT_NETWORK_UKNNOWN_ERROR"],
  });
}
