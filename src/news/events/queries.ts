import { DateTime } from "luxon";
import { api } from "@/services/api";
import { useLang } from "@/services/context";
import { from, list } from "@/services/replies";
import type { Id } from "@/services/values";
import { useAnswer, usePages } from "@/ui/answer/use-answer";
import { FRESH, useStarred } from "../articles/queries";
import { ALL_CATEGORIES, eventCategories } from "./categories";
import { event } from "./event";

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
    read: from({ events: list(event) }, ({ events }) => events),
    alerts: [...ofEvents],
  });
}

const eventsIn = from({ posts: list(event) }, ({ posts }) => posts);

export const useStarredEvents = () => useStarred("FAVORITES_EVENTS", eventsIn, ofEvents);

export function useEvent({ id, isAhead }: { id: Id; isAhead: boolean }) {
  const lang = useLang().lang.title;
  return useAnswer({
    queryKey: ["event", String(id)],
    staleTime: FRESH,
    ask: ({ once, ...options }) =>
      api.events.getEvents({ ids: id, lang }, { ...options, once: once || isAhead }),
    read: from({ posts: list(event) }, ({ posts }) => posts[0]),
    alerts: ["EVENT_NETWORK_FAILED_ERROR", "EVENT_NETWORK_UKNNOWN_ERROR"],
  });
}
