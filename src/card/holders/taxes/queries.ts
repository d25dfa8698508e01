import { api } from "@/services/api";
import type { PersonRecord } from "@/services/session";
import type { Id } from "@/services/values";
import { useAnswer } from "@/ui/answer/use-answer";

/** A counter where documents can be shown. */
export interface PitVerificationPoint {
  id: Id;
  address: { name: string; street: string; building_number: string; postal_code: string; city: string };
  /** By the English name of the day; empty when it is closed. */
  opening_hours?: Record<string, readonly string[] | null>;
}

/** Joins the parts of an address. The city leaves out what a place doesn't have, such as a house number. */
export const lineOf = (...parts: (string | null | undefined)[]) => parts.filter(Boolean).join(", ");

export interface PitInfo {
  upo_instruction_url: string;
  instruction_url?: string;
  phone_number?: string;
}

export const usePoints = () =>
  useAnswer({
    queryKey: ["tax proof", "points"],
    staleTime: 5 * 60_000,
    ask: (options) => api.pit.points(options),
    read: (points: PitVerificationPoint[]) => {
      const known = points.filter(({ address }) => address);
      return known.length > 0 ? known : undefined;
    },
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
    read: (info: PitInfo) => (info?.upo_instruction_url ? info : undefined),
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
    read: ({ person }: { person?: PersonRecord }) => person,
    alerts: [
      "CARDS_SUBMIT_REQUEST_PROFILE_NETWORK_FAILED_ERROR",
      "CARDS_SUBMIT_REQUEST_PROFILE_NETWORK_UKNNOWN_ERROR",
    ],
  });
