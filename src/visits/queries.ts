import { answers } from "@/services/answers";
import { api } from "@/services/api";
import { useLang } from "@/services/context";
import { useAnswer } from "@/ui/answer/use-answer";

const GOOD_FOR = 5 * 60_000;

/** An empty list counts as no answer, since there is always something to choose from. */
function listed<Entry>(record: Record<string, Entry> | undefined, status: unknown) {
  const entries = Object.entries(record ?? {}).flatMap(([id, entry]) => (entry ? { ...entry, id } : []));
  return entries.length > 0 && Number(status) === 0 ? entries : undefined;
}

/** `isQuiet`: loaded ahead, so a failure isn't reported. */
interface Ahead {
  isQuiet?: boolean;
}

export const usePoints = ({ isQuiet }: Ahead = {}) =>
  useAnswer({
    isQuiet,
    queryKey: ["visits", "points"],
    staleTime: GOOD_FOR,
    ask: (options) => api.reservations.getPoints(options),
    read: ({ points, status }) => listed(points, status),
    alerts: ["RESERVATION_POINT_NETWORK_FAILED_ERROR", "RESERVATION_POINT_NETWORK_UKNOWN_ERROR"],
  });

export function useQueues(pointId: string) {
  const { lang } = useLang();
  return useAnswer({
    queryKey: ["visits", "queues", pointId],
    staleTime: GOOD_FOR,
    ask: (options) => api.reservations.getCategories({ pointId, lang: lang.title }, options),
    read: ({ categories, status }) => listed(categories, status),
    alerts: ["RESERVATION_CATEGORY_NETWORK_FAILED_ERROR", "RESERVATION_CATEGORY_NETWORK_UKNOWN_ERROR"],
  });
}

export function useMatters(queueId: string) {
  const { lang } = useLang();
  return useAnswer({
    queryKey: ["visits", "matters", queueId],
    staleTime: GOOD_FOR,
    ask: (options) => api.reservations.getSubcategories({ categoryId: queueId, lang: lang.title }, options),
    read: ({ categories, status }) => listed(categories, status),
    alerts: ["RESERVATION_SUBCATEGORY_NETWORK_FAILED_ERROR", "RESERVATION_SUBCATEGORY_NETWORK_UKNOWN_ERROR"],
  });
}

/** The days of a month with their hours. */
export const useDays = (matterId: string, { year, month }: { year: number; month: number }) =>
  useAnswer({
    queryKey: ["visits", "days", matterId, year, month],
    ask: (options) => api.reservations.getDays({ categoryId: matterId, year, month }, options),
    read: ({ days, status }) =>
      days && Number(status) === 0 ? Object.values(days).filter(Boolean) : undefined,
    alerts: ["RESERVATION_DAYS_NETWORK_FAILED_ERROR", "RESERVATION_DAYS_NETWORK_UKNOWN_ERROR"],
  });

/** Drops the loaded hours, after one of them turned out to be taken. */
export const renewDays = () => answers.resetQueries({ queryKey: ["visits", "days"] });

const CONSENT = 1;

/** Whether the resident has given the consent that a booking requires. */
export const useBookingConsent = (personId: number | string | undefined, { isQuiet }: Ahead = {}) =>
  useAnswer({
    isQuiet,
    queryKey: ["visits", "consent", personId],
    isPersonal: true,
    ask: (options) => api.cards.getPersonAgreements(personId, options),
    read: ({ agreements }) => {
      const consent = Number(agreements?.status) >= 0 && agreements?.agreements?.application?.[CONSENT];
      return consent ? { isGiven: Number(consent.state) > 0 } : undefined;
    },
    alerts: ["AGREEMENTS_NETWORK_FAILED_ERROR", "AGREEMENTS_NETWORK_UKNNOWN_ERROR"],
  });
