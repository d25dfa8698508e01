import { api } from "@/services/api";
import { filledList, from, id, type Read, record, text } from "@/services/replies";
import { type PersonRecord, readPerson } from "@/services/session";
import type { Id } from "@/services/values";
import { useAnswer } from "@/ui/answer/use-answer";

/** The holder of the new card: a member of the household, or the signed-in person, whose record is `known`. */
export const useApplicant = (member: Id | undefined, known: PersonRecord) =>
  useAnswer({
    queryKey: ["card applicant", member],
    isPersonal: true,
    known: member === undefined ? known : undefined,
    ask: (options) => api.cards.getPerson({ personId: member }, options),
    read: from(readPerson, (person) => (person.person_id ? person : undefined)),
    alerts: [
      "CARDS_SUBMIT_REQUEST_PROFILE_NETWORK_FAILED_ERROR",
      "CARDS_SUBMIT_REQUEST_PROFILE_NETWORK_UKNNOWN_ERROR",
    ],
  });

const point = record({ id, name: text });
export interface Point extends Read<typeof point> {}

/** Where the card can be collected. `isQuiet`: loaded ahead, so a failure isn't reported. */
export const usePickupPoints = (person: Id | undefined, { isQuiet }: { isQuiet?: boolean } = {}) =>
  useAnswer({
    isQuiet,
    queryKey: ["card points", person],
    isPersonal: true,
    staleTime: 60 * 60_000,
    ask: (options) => api.cards.getPoints(person, options),
    read: filledList(point),
    alerts: [
      "CARDS_SUBMIT_REQUEST_POINTS_NETWORK_FAILED_ERROR",
      "CARDS_SUBMIT_REQUEST_POINTS_NETWORK_UKNOWN_ERROR",
    ],
  });
