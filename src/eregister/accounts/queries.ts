import { useQuery } from "@tanstack/react-query";
import { answers } from "@/services/answers";
import { api } from "@/services/api";
import type { Id } from "@/services/values";
import { useAnswer } from "@/ui/answer/use-answer";
import { readAccounts } from "./accounts";

export interface FamilyMember {
  id: Id;
  firstname: string;
  lastname: string;
  is_child?: number | string;
  /** Above 0: the school register knows this person. */
  is_student_librus?: number | string;
  card_info?: { card_photo?: string };
}

export const useFamily = () =>
  useAnswer({
    queryKey: ["register", "family"],
    // All accounts of a household share this answer.
    staleTime: 60_000,
    goodOnReturn: 5 * 60_000,
    isPersonal: true,
    ask: (options) => api.cards.getFamilyMembers({ needPhotos: true, needLibrus: true }, options),
    read: ({ persons }: { persons?: FamilyMember[] }) => persons ?? [],
    alerts: ["CARDS_FAMILY_MEMBERS_NETWORK_FAILED_ERROR", "CARDS_FAMILY_MEMBERS_NETWORK_UKNNOWN_ERROR"],
  });

const accountsKey = (personId: Id) => ["register", "accounts", String(personId)];

/** The accounts that this resident has linked on this phone. */
export const useLinkedAccounts = (personId: Id) =>
  useQuery({ queryKey: accountsKey(personId), queryFn: () => readAccounts(personId) });

/** Call it after an account was linked or removed. */
export const renewLinkedAccounts = (personId: Id) =>
  answers.invalidateQueries({ queryKey: accountsKey(personId) });
