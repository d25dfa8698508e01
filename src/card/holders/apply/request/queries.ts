import { api } from "@/services/api";
import type { PersonRecord } from "@/services/session";
import type { Id } from "@/services/values";
import { useAnswer } from "@/ui/answer/use-answer";

/** The holder of the new card: a member of the household, or the signed-in person, whose record is `known`. */
export const useApplicant = (member: Id | undefined, known: PersonRecord) =>
  useAnswer({
    queryKey: ["card applicant", member],
    isPersonal: true,
    known: member === undefined ? known : undefined,
    ask: (options) => api.cards.getPerson({ personId: member }, options),
    read: ({ person }: { person?: PersonRecord }) => (person?.person_id ? person : undefined),
    alerts: [
      "CARDS_SUBMIT_REQUEST_PROFILE_NETWORK_FAILED_ERROR",
      "CARDS_SUBMIT_REQUEST_PROFILE_NETWORK_UKNNOWN_ERROR",
    ],
  });

export interface Point {
  id: Id;
  name: string;
}

/** Where the card can be collected. `isQuiet`: loaded ahead, so a failure isn't reported. */
export const usePickupPoints = (person: Id | undefined, { isQuiet }: { isQuiet?: boolean } = {}) =>
  useAnswer({
    isQuiet,
    queryKey: ["card points", person],
    isPersonal: true,
    staleTime: 60 * 60_000,
    ask: (options) => api.cards.getPoints(person, options),
    read: (points: Point[]) => (Array.isArray(points) ? points : undefined),
    alerts: [
      "CARDS_SUBMIT_REQUEST_POINTS_NETWORK_FAILED_ERROR",
      "CARDS_SUBMIT_REQUEST_POINTS_NETWORK_UKNOWN_ERROR",
    ],
  });
