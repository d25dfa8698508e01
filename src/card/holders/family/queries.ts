import type { AlertKey, Translator } from "@/i18n";
import { answers, fetchAnswer } from "@/services/answers";
import { api } from "@/services/api";
import { ask } from "@/services/ask";
import { useLang, useProfile } from "@/services/context";
import type { RequestOptions } from "@/services/http";
import { from, list } from "@/services/replies";
import { givenIn, type Id, isSameId } from "@/services/values";
import { useAnswer } from "@/ui/answer/use-answer";
import type { Card } from "./card";
import { type FamilyMember, member, ownRecord } from "./member";

const FAMILY = ["family"];
const LIST = [...FAMILY, "list"];
const recordOf = (id: Id) => [...FAMILY, "record", String(id)];

/** Keeps what the list doesn't send and the member's own record does, such as the card's last day. */
function withKnownCard(member: FamilyMember): FamilyMember {
  const { card_info: card, id } = member;
  const known = answers.getQueryData<FamilyMember[]>(LIST)?.find((one) => isSameId(one.id, id))?.card_info;
  const isSame = known && card?.card_id && card.card_id === known.card_id;
  return isSame ? { ...member, card_info: { ...known, ...givenIn(card) } } : member;
}

const family = {
  queryKey: LIST,
  ask: (options: RequestOptions) => api.cards.getFamilyMembers({ needInvites: true }, options),
  read: from({ persons: list(member) }, ({ persons }) => persons.map(withKnownCard)),
  alerts: [
    "CARDS_FAMILY_MEMBERS_NETWORK_FAILED_ERROR",
    "CARDS_FAMILY_MEMBERS_NETWORK_UKNNOWN_ERROR",
  ] satisfies [AlertKey, AlertKey],
};

/** The members of the family, and the invited persons. `isQuiet`: a failure isn't reported. */
export const useFamily = ({ isQuiet }: { isQuiet: boolean }) =>
  useAnswer({ ...family, isPersonal: true, isQuiet });

/** The family as it is now, to find out whether the city has made a change. */
export const askForFamily = (t: Translator, options: RequestOptions) =>
  ask(t, family.ask(options), family.alerts, family.read);

/** Loads the family after somebody has joined, so that the list is ready on return. */
export const loadFamily = () => fetchAnswer({ ...family, isQuiet: true }).catch(() => {});

/**
 * The full record of a member. If the member is the signed-in person, `profile` gets it too. `isQuiet`: loaded
 * ahead, so a failure isn't reported.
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
    read: from({ person: ownRecord }, ({ person }) => person),
    onAnswer: (person: FamilyMember) => {
      changeProfile((known) => (isSameId(person.id, known.person_id) ? person : undefined));
      changeInList(person.id, () => person);
    },
    alerts: ["CARDS_FAMILY_PROFILE_NETWORK_FAILED_ERROR", "CARDS_FAMILY_PROFILE_NETWORK_UKNNOWN_ERROR"],
  });
}

export const renewFamily = () => answers.invalidateQueries({ queryKey: FAMILY });

/** Has the family loaded again when it shows next. */
export const markFamilyOutdated = () => answers.invalidateQueries({ queryKey: FAMILY, refetchType: "none" });

type Change = (member: Card) => Partial<FamilyMember> | undefined;

/** Changes a member in the list. If `change` returns nothing, the member is removed. */
const changeInList = (id: Id, change: Change) =>
  answers.setQueryData<FamilyMember[]>(LIST, (members) =>
    members?.flatMap((member) => {
      if (!isSameId(member.id, id)) return member;
      const news = change(member);
      return news ? { ...member, ...givenIn(news) } : [];
    }),
  );

/**
 * Changes a member's record on all screens as soon as the city has made a change, before it sends the record anew.
 * If the member is the signed-in person, `profile` changes too.
 */
export function useChangeMember() {
  const { changeProfile } = useProfile();
  return (id: Id, change: Change) => {
    changeInList(id, change);
    const queryKey = recordOf(id);
    const record = answers.getQueryData<FamilyMember>(queryKey);
    const news = record && change(record);
    if (news) answers.setQueryData(queryKey, { ...record, ...givenIn(news) });
    else answers.removeQueries({ queryKey });
    changeProfile((person) => {
      if (isSameId(person.person_id, id)) return change(person);
    });
  };
}

/**
 * Drops a member's record, so that it is loaded again: the app can't know everything that has changed, such as the
 * number of a new request.
 */
export const forgetMember = (id: Id) => answers.resetQueries({ queryKey: recordOf(id) });

/** The resident belongs to another family now. */
export const forgetFamily = () => answers.resetQueries({ queryKey: FAMILY });
