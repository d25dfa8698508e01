import type { AlertKey, Translator } from "@/i18n";
import { answers, fetchAnswer } from "@/services/answers";
import { api } from "@/services/api";
import { ask } from "@/services/ask";
import { useLang, useProfile } from "@/services/context";
import type { RequestOptions } from "@/services/http";
import type { PersonRecord } from "@/services/session";
import { type Id, isSameId } from "@/services/values";
import { useAnswer } from "@/ui/answer/use-answer";
import type { Card } from "./card";
import { type FamilyMember, memberOf, type SentMember } from "./member";

const FAMILY = ["family"];
const LIST = [...FAMILY, "list"];
const recordOf = (id: Id) => [...FAMILY, "record", String(id)];

/** Keeps what the member's own record has told of the card, such as its last day: the list doesn't say that. */
function withKnownCard(member: FamilyMember): FamilyMember {
  const { card_info: card, id } = member;
  const known = answers.getQueryData<FamilyMember[]>(LIST)?.find((one) => isSameId(one.id, id))?.card_info;
  const isSame = card?.card_id && isSameId(card.card_id, known?.card_id);
  return isSame ? { ...member, card_info: { ...known, ...card } } : member;
}

const family = {
  queryKey: LIST,
  ask: (options: RequestOptions) => api.cards.getFamilyMembers({ needInvites: true }, options),
  read: ({ persons }: { persons?: FamilyMember[] }) => persons?.map(withKnownCard),
  alerts: [
    "CARDS_FAMILY_MEMBERS_NETWORK_FAILED_ERROR",
    "CARDS_FAMILY_MEMBERS_NETWORK_UKNNOWN_ERROR",
  ] satisfies [AlertKey, AlertKey],
};

/** Everybody in the person's family, and who has been asked to join. `isQuiet`: nobody waits for it now. */
export const useFamily = ({ isQuiet }: { isQuiet: boolean }) =>
  useAnswer({ ...family, isPersonal: true, isQuiet });

/** The family as it is now, to find out whether the city has done something. */
export const askForFamily = (t: Translator, options: RequestOptions) =>
  ask(t, family.ask(options), family.alerts, family.read);

/** What the city knows of one person. */
export const personIn = ({ person }: { person?: PersonRecord }) => person;

/** Somebody has joined: she is there when the person comes back to the family. */
export const loadFamily = () => fetchAnswer({ ...family, isQuiet: true }).catch(() => {});

/**
 * All that the city knows of a member. What it says of the person herself, all screens get to know. `isQuiet`: it is asked
 * for ahead, and nobody waits for it yet.
 */
export function useMember(id: Id, { isQuiet }: { isQuiet?: boolean } = {}) {
  const { lang } = useLang();
  const { changeProfile } = useProfile();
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
      changeProfile((known) => (isSameId(person.person_id, known.person_id) ? person : undefined));
      const member = memberOf(person);
      changeInList(member.id, () => member);
      return member;
    },
    alerts: ["CARDS_FAMILY_PROFILE_NETWORK_FAILED_ERROR", "CARDS_FAMILY_PROFILE_NETWORK_UKNNOWN_ERROR"],
  });
}

export const renewFamily = () => answers.invalidateQueries({ queryKey: FAMILY });

/** Whoever comes back finds everybody as they are by then. */
export const forgetHowFamilyWas = () => answers.invalidateQueries({ queryKey: FAMILY, refetchType: "none" });

type Change = (member: Card) => Partial<FamilyMember> | undefined;

/** Changes a member where the family is listed; whoever becomes nothing is gone. */
const changeInList = (id: Id, change: Change) =>
  answers.setQueryData<FamilyMember[]>(LIST, (members) =>
    members?.flatMap((member) => {
      if (!isSameId(member.id, id)) return member;
      const news = change(member);
      return news ? { ...member, ...news } : [];
    }),
  );

/**
 * Changes a member's record on all screens as soon as the city has done something, before it sends the record anew. If the
 * member is the signed-in person, `profile` changes too.
 */
export function useChangeMember() {
  const { changeProfile } = useProfile();
  return (id: Id, change: Change) => {
    changeInList(id, change);
    const queryKey = recordOf(id);
    const record = answers.getQueryData<FamilyMember>(queryKey);
    const news = record && change(record);
    if (news) answers.setQueryData(queryKey, { ...record, ...news });
    else answers.removeQueries({ queryKey });
    changeProfile((person) => {
      if (isSameId(person.person_id, id)) return change(person);
    });
  };
}

/** Has a member's record asked for anew, since the app can't know all that has changed, such as the number of a new request. */
export const forgetMember = (id: Id) => answers.resetQueries({ queryKey: recordOf(id) });

/** The person belongs to another family now. */
export const forgetFamily = () => answers.resetQueries({ queryKey: FAMILY });
