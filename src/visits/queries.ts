import { answers } from "@/services/answers";
import { api } from "@/services/api";
import { hasConsented, readConsents } from "@/services/consents";
import { useLang } from "@/services/context";
import { from } from "@/services/replies";
import { useAnswer } from "@/ui/answer/use-answer";
import { readDays, readMatters, readPoints, readQueues } from "./records";

const GOOD_FOR = 5 * 60_000;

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
    read: readPoints,
    alerts: ["RESERVATION_POINT_NETWORK_FAILED_ERROR", "RESERVATION_POINT_NETWORK_UKNOWN_ERROR"],
  });

export function useQueues(pointId: string) {
  const { lang } = useLang();
  return useAnswer({
    queryKey: ["visits", "queues", pointId],
    staleTime: GOOD_FOR,
    ask: (options) => api.reservations.getCategories({ pointId, lang: lang.title }, options),
    read: readQueues,
    alerts: ["RESERVATION_CATEGORY_NETWORK_FAILED_ERROR", "RESERVATION_CATEGORY_NETWORK_UKNOWN_ERROR"],
  });
}

export function useMatters(queueId: string) {
  const { lang } = useLang();
  return useAnswer({
    queryKey: ["visits", "matters", queueId],
    staleTime: GOOD_FOR,
    ask: (options) => api.reservations.getSubcategories({ categoryId: queueId, lang: lang.title }, options),
    read: readMatters,
    alerts: ["RESERVATION_SUBCATEGORY_NETWORK_FAILED_ERROR", "RESERVATION_SUBCATEGORY_NETWORK_UKNOWN_ERROR"],
  });
}

/** The days of a month with their hours. */
export const useDays = (matterId: string, { year, month }: { year: number; month: number }) =>
  useAnswer({
    queryKey: ["visits", "days", matterId, year, month],
    ask: (options) => api.reservations.getDays({ categoryId: matterId, year, month }, options),
    read: readDays,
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
    read: from(readConsents, (consents) => ({ isGiven: hasConsented(consents, "application", CONSENT) })),
    alerts: ["AGREEMENTS_NETWORK_FAILED_ERROR", "AGREEMENTS_NETWORK_UKNNOWN_ERROR"],
  });
