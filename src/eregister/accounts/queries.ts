import { useQuery } from "@tanstack/react-query";
import { answers } from "@/services/answers";
import { api } from "@/services/api";
import { flag, from, id, list, type Read, record, text } from "@/services/replies";
import type { Id } from "@/services/values";
import { useAnswer } from "@/ui/answer/use-answer";
import { readAccounts } from "./accounts";

const member = record(
  { id },
  {
    firstname: text,
    lastname: text,
    is_child: flag,
    /** The school register knows this person. */
    is_student_librus: flag,
    card_info: record({}, { card_photo: text }),
  },
);
export interface FamilyMember extends Read<typeof member> {}

export const useFamily = () =>
  useAnswer({
    queryKey: ["register", "family"],
    // All accounts of a household share this answer.
    staleTime: 60_000,
    goodOnReturn: 5 * 60_000,
    isPersonal: true,
    ask: (options) => api.cards.getFamilyMembers({ needPhotos: true, needLibrus: true }, options),
    read: from(record({}, { persons: list(member) }), ({ persons }) => persons),
    alerts: ["CARDS_FAMILY_MEMBERS_NETWORK_FAILED_ERROR", "CARDS_FAMILY_MEMBERS_NETWORK_UKNNOWN_ERROR"],
  });

const accountsKey = (personId: Id) => ["register", "accounts", String(personId)];

/** The accounts that this resident has linked on this phone. */
export const useLinkedAccounts = (personId: Id) =>
  useQuery({ queryKey: accountsKey(personId), queryFn: () => readAccounts(personId) });

/** Call it after an account was linked or removed. */
export const renewLinkedAccounts = (personId: Id) =>
  answers.invalidateQueries({ queryKey: accountsKey(personId) });
