import { useEffect, useState } from "react";
import { StyleSheet } from "react-native";
import { translateDefault } from "@/i18n";
import { useProfile } from "@/services/context";
import type { PersonRecord } from "@/services/session";
import { type Id, isSameId } from "@/services/values";
import { NothingCame } from "@/ui/answer/nothing-came";
import { SkeletonBone } from "@/ui/answer/skeleton";
import { Pages } from "@/ui/pages";
import { useCaption } from "@/ui/screen/captions";
import { useScreen } from "@/ui/screen/use-screen";
import { shownState } from "./card";
import type { FamilyMember } from "./member";
import { MemberList, NobodyYet } from "./member-list";
import { MemberPage } from "./member-page";
import { type MemberPart, OfMember, PartPage } from "./member-pages";
import { forgetHowFamilyWas, useFamily } from "./queries";

interface Page {
  member: Id;
  /** What lies over the member's own page. */
  part?: MemberPart;
  /** It opened by itself. */
  isEntrance?: boolean;
}

interface Props {
  person: PersonRecord;
  /** The person came for her own card: her page opens at once, and the way back from it leads out. */
  isForOwnCard: boolean;
}

/** The person's family with everybody's card, and a page on each member. */
export function FamilyTab({ person, isForOwnCard }: Props) {
  const { leave } = useScreen();
  const { person_id: own } = person;
  const [page, setPage] = useState<Page | undefined>(isForOwnCard ? entranceTo(own) : undefined);
  // No question about the list may lie over a card.
  const family = useFamily({ isQuiet: Boolean(page) });
  useAskingAnew();
  useOwnCardAsListed(person, family.data);

  useEffect(() => {
    if (isForOwnCard) setPage((now) => now ?? entranceTo(own));
  }, [isForOwnCard, own]);
  // Whoever has left the family has no page any more.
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
        <OfMember key={page.member} id={page.member} onClose={close}>
          {(member) => (
            <MemberPage member={member} person={person} onPart={(part) => setPage({ ...page, part })} />
          )}
        </OfMember>
      )}
      {page?.part && (
        <OfMember key={page.part} id={page.member} onClose={closePart}>
          {(member) => <PartPage part={page.part} member={member} onClose={closePart} />}
        </OfMember>
      )}
    </Pages>
  );
}

const entranceTo = (member: Id | undefined) => (member ? { member, isEntrance: true } : undefined);

function nameOf(part: MemberPart | undefined) {
  if (!part) return "Details";
  return `Details - ${part === "account" ? "Add Account" : translateDefault.text(part, "cards")}`;
}

/** Whoever comes back, as from a form that changes somebody, finds everybody as they are by then. */
function useAskingAnew() {
  const { isInFront } = useScreen();
  useEffect(() => {
    if (isInFront) return () => void forgetHowFamilyWas();
  }, [isInFront]);
}

/** The city may have changed the person's own card: then the other tabs mustn't go on showing it as it was. */
function useOwnCardAsListed(person: PersonRecord, family: readonly FamilyMember[] = []) {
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

function Family({ family: { data, alert, refetch }, ...props }: FamilyProps) {
  if (data?.length === 0) return <NobodyYet />;
  if (data) return <MemberList members={data} {...props} />;
  if (alert) return <NothingCame text={alert} onRetry={refetch} />;
  return [1, 2, 3, 4, 5].map((row) => <SkeletonBone key={row} containerStyle={styles.bone} />);
}

const styles = StyleSheet.create({ bone: { height: 100, marginTop: 10, marginHorizontal: 20 } });
