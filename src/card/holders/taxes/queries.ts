import { api } from "@/services/api";
import { byKey, filledList, id, list, type Read, record, text } from "@/services/replies";
import { readPerson } from "@/services/session";
import type { Id } from "@/services/values";
import { useAnswer } from "@/ui/answer/use-answer";

/** A counter where documents can be shown. */
const point = record(
  {
    id,
    address: record({}, { name: text, street: text, building_number: text, postal_code: text, city: text }),
  },
  {
    /** By the English name of the day; empty when it is closed. */
    opening_hours: byKey(list(text)),
  },
);
export interface PitVerificationPoint extends Read<typeof point> {}

/** Joins the parts of an address. The city leaves out what a place doesn't have, such as a house number. */
export const lineOf = (...parts: (string | undefined)[]) => parts.filter(Boolean).join(", ");

const info = record({}, { upo_instruction_url: text, instruction_url: text, phone_number: text });
export interface PitInfo extends Read<typeof info> {}

export const usePoints = () =>
  useAnswer({
    queryKey: ["tax proof", "points"],
    staleTime: 5 * 60_000,
    ask: (options) => api.pit.points(options),
    read: filledList(point),
    alerts: [
      "CARDS_SUBMIT_REQUEST_POINTS_NETWORK_FAILED_ERROR",
      "CARDS_SUBMIT_REQUEST_POINTS_NETWORK_UKNOWN_ERROR",
    ],
  });

export const useInfo = () =>
  useAnswer({
    queryKey: ["tax proof", "info"],
    staleTime: 5 * 60_000,
    ask: (options) => api.pit.info(options),
    read: info,
    alerts: [
      "CARDS_PIT_REQUEST_STATUS_NETWORK_FAILED_ERROR",
      "CARDS_PIT_REQUEST_STATUS_NETWORK_UKNNOWN_ERROR",
    ],
  });

/** The holder of the card. */
export const useHolder = (personId: Id) =>
  useAnswer({
    queryKey: ["tax proof", "holder", String(personId)],
    isPersonal: true,
    ask: (options) => api.cards.getPerson({ personId }, options),
    read: readPerson,
    alerts: [
      "CARDS_SUBMIT_REQUEST_PROFILE_NETWORK_FAILED_ERROR",
      "CARDS_SUBMIT_REQUEST_PROFILE_NETWORK_UKNNOWN_ERROR",
    ],
  });
