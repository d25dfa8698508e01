import { useEffect, useState } from "react";
import { StyleSheet } from "react-native";
import { translateDefault } from "@/i18n";
import { useProfile } from "@/services/context";
import type { PersonRecord } from "@/services/session";
import { type Id, isSameId } from "@/services/values";
import { Awaited } from "@/ui/answer/awaited";
import { SkeletonBones } from "@/ui/answer/skeleton";
import { Pages } from "@/ui/pages";
import { useCaption } from "@/ui/screen/captions";
import { useIsInFront, useScreen } from "@/ui/screen/use-screen";
import { shownState } from "./card";
import type { FamilyMember, MemberPart } from "./member";
import { MemberList, NobodyYet } from "./member-list";
import { MemberPage } from "./member-page";
import { PartPage, WithMember } from "./member-pages";
import { markFamilyOutdated, useFamily } from "./queries";

interface Page {
  member: Id;
  /** The page that lies over the member's own page. */
  part?: MemberPart;
  /** The page opened by itself, not by a tap in the list. */
  isEntrance?: boolean;
}

interface Props {
  person: PersonRecord;
  /** The resident came for the own card: its page opens at once, and the way back from it leaves the section. */
  isForOwnCard: boolean;
}

/** The resident's family with everybody's card, and a page for each member. */
export function FamilyTab({ person, isForOwnCard }: Props) {
  const { leave } = useScreen();
  const { person_id: own } = person;
  const [page, setPage] = useState<Page | undefined>(isForOwnCard ? pageOfOwnCard(own) : undefined);
  // While a card is open, no message about the list may cover it.
  const family = useFamily({ isQuiet: Boolean(page) });
  useFreshFamily();
  useUpToDateOwnCard(person, family.data);

  // A member who has left the family has no page any more.
  if (page && family.data && !family.data.some(({ id }) => isSameId(id, page.member))) setPage(undefined);

  useCaption({ name: page && nameOf(page.part) });

  const close = () => {
    if (page?.isEntrance && isForOwnCard) return leave();
    setPage(undefined);
    if (!family.data) family.refetch();
  };
  const closePart = () => page && setPage({ ...page, part: undefined });
  return (
    <Pages>
      <Family {...{ family, person }} onManage={({ id }) => setPage({ member: id })} />
      {page && (
        <WithMember key={page.member} id={page.member} onClose={close}>
          {(member) => (
            <MemberPage member={member} person={person} onPart={(part) => setPage({ ...page, part })} />
          )}
        </WithMember>
      )}
      {page?.part && (
        <WithMember key={page.part} id={page.member} onClose={closePart}>
          {(member) => <PartPage part={page.part} member={member} onClose={closePart} />}
        </WithMember>
      )}
    </Pages>
  );
}

const pageOfOwnCard = (member: Id | undefined) => (member ? { member, isEntrance: true } : undefined);

function nameOf(part: MemberPart | undefined) {
  if (!part) return "Details";
  return `Details - ${part === "account" ? "Add Account" : translateDefault.text(part, "cards")}`;
}

/**
 * Marks the family as out of date when another screen opens, such as a form that changes a member. It is loaded
 * again on return.
 */
function useFreshFamily() {
  const isInFront = useIsInFront();
  useEffect(() => {
    if (isInFront) return () => void markFamilyOutdated();
  }, [isInFront]);
}

/** If the list has a newer state of the resident's own card, the profile is loaded again for the other tabs. */
function useUpToDateOwnCard(person: PersonRecord, family: readonly FamilyMember[] = []) {
  const { reloadProfile } = useProfile();
  const listed = family.find(({ id }) => isSameId(id, person.person_id));
  const isOutdated = listed && shownState(listed).id !== shownState(person).id;
  useEffect(() => {
    if (isOutdated) reloadProfile();
  }, [isOutdated, reloadProfile]);
}

interface FamilyProps extends Omit<Parameters<typeof MemberList>[0], "members"> {
  family: ReturnType<typeof useFamily>;
}

const Family = ({ family, ...props }: FamilyProps) => (
  <Awaited answer={family} waiting={<SkeletonBones count={5} style={styles.bone} />}>
    {(members) => (members.length > 0 ? <MemberList members={members} {...props} /> : <NobodyYet />)}
  </Awaited>
);

const styles = StyleSheet.create({ bone: { height: 100, marginTop: 10, marginHorizontal: 20 } });
