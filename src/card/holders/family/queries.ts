import type { AlertKey } from "@/i18n";
import { answers, fetchAnswer } from "@/services/answers";
import { api } from "@/services/api";
import { useLang, useProfile } from "@/services/context";
import type { RequestOptions } from "@/services/http";
import { type Id, isSameId, isYes } from "@/services/values";
import { useAnswer } from "@/ui/use-answer";
import { withRequest } from "./card";
import { type FamilyMember, memberOf, type SentMember } from "./member";

const FAMILY = ["family"];
const LIST = [...FAMILY, "list"];
const recordOf = (id: Id) => [...FAMILY, "record", String(id)];

const family = {
  queryKey: LIST,
  ask: (options: RequestOptions) => api.cards.getFamilyMembers({ needInvites: true }, options),
  read: ({ persons }: { persons?: FamilyMember[] }) => persons,
  alerts: [
    "CARDS_FAMILY_MEMBERS_NETWORK_FAILED_ERROR",
    "CARDS_FAMILY_MEMBERS_NETWORK_UKNNOWN_ERROR",
  ] satisfies [AlertKey, AlertKey],
};

/** Everybody in the person's family, and who has been asked to join. `isQuiet`: nobody waits for it now. */
export const useFamily = ({ isQuiet }: { isQuiet: boolean }) =>
  useAnswer({ ...family, isPersonal: true, isQuiet });

/** Somebody has joined: she is there when the person comes back to the family. */
export const loadFamily = () => fetchAnswer({ ...family, isQuiet: true }).catch(() => {});

/**
 * All that the city knows of a member. What it says of the person herself, all screens get to know. `isQuiet`: it is asked
 * for ahead, and nobody waits for it yet.
 */
export function useMember(id: Id, { isQuiet }: { isQuiet?: boolean } = {}) {
  const { lang } = useLang();
  const { profile, setProfile } = useProfile();
  return useAnswer({
    queryKey: recordOf(id),
    isPersonal: true,
    isQuiet,
    staleTime: 5 * 60_000,
    ask: (options) =>
      api.cards.getPerson(
        { personId: id, benefitsHistory: true, requestsHistory: true, agreements: true, lang: lang.title },
        options,
      ),
    read: ({ person }: { person?: SentMember }) => {
      if (!person?.person_id) return;
      if (profile && isSameId(person.person_id, profile.person_id)) setProfile({ ...profile, ...person });
      const member = memberOf(person);
      changeInList(member.id, () => member);
      return member;
    },
    alerts: ["CARDS_FAMILY_PROFILE_NETWORK_FAILED_ERROR", "CARDS_FAMILY_PROFILE_NETWORK_UKNNOWN_ERROR"],
  });
}

/** Changes with a member's card, invitation or leaving; without an `id`, with anybody's. */
export const markOf = (id?: Id) =>
  answers
    .getQueryData<FamilyMember[]>(LIST)
    ?.filter((member) => id === undefined || isSameId(member.id, id))
    .map(({ last_card_state, declined, email_date }) => [last_card_state, declined, email_date].join())
    .join(" ");

/** As far as the city has said. */
export const hasAccount = (id: Id) => isYes(answers.getQueryData<FamilyMember>(recordOf(id))?.has_account);

export const renewFamily = () => answers.invalidateQueries({ queryKey: FAMILY });

/** Whoever comes back finds everybody as they are by then. */
export const forgetHowFamilyWas = () => answers.invalidateQueries({ queryKey: FAMILY, refetchType: "none" });

type Change = (member: FamilyMember) => Partial<FamilyMember> | undefined;

/** Changes a member where the family is listed; whoever becomes nothing is gone. */
const changeInList = (id: Id, change: Change) =>
  answers.setQueryData<FamilyMember[]>(LIST, (members) =>
    members?.flatMap((member) => {
      if (!isSameId(member.id, id)) return member;
      const news = change(member);
      return news ? { ...member, ...news } : [];
    }),
  );

/** The family shows that a member has asked for a card. All else about that waits for the city. */
export function showRequest(id: Id) {
  changeInList(id, withRequest);
  answers.resetQueries({ queryKey: recordOf(id) });
}

/** Shows what the city has just done to a member, before it tells so itself. */
export function changeMember(id: Id, change: Change) {
  changeInList(id, change);
  const queryKey = recordOf(id);
  const record = answers.getQueryData<FamilyMember>(queryKey);
  const news = record && change(record);
  if (news) answers.setQueryData(queryKey, { ...record, ...news });
  else answers.removeQueries({ queryKey });
}
