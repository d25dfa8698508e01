import { Suspense } from "react";
import { KindergartenPage, type PageName } from "@/children";
import type { PersonRecord } from "@/services/session";
import type { Id } from "@/services/values";
import { Busy } from "@/ui/busy";
import { NothingCame } from "@/ui/nothing-came";
import { useBack } from "@/ui/screen/use-screen";
import { ChildAccount } from "./child-account";
import { MemberPage, MemberSkeleton } from "./member-page";
import { useMember } from "./queries";

/** The pages on a member that lie over the member's own. */
export type MemberPart = PageName | "account";

interface Props {
  id: Id;
  part: MemberPart | undefined;
  /** Who looks at it. */
  person: PersonRecord;
  onPart: (part: MemberPart | undefined) => void;
  onClose: () => void;
}

/** The page on a member of the family, or what was opened from there. */
export function MemberPages({ id, part, person, onPart, onClose }: Props) {
  const { data: member, alert, refetch } = useMember(id);
  const closePart = () => onPart(undefined);
  useBack(() => (part ? closePart() : onClose()));
  if (!member) return alert ? <NothingCame text={alert} onRetry={refetch} /> : <MemberSkeleton />;
  if (!part) return <MemberPage member={member} person={person} onPart={onPart} />;
  if (part === "account") return <ChildAccount member={member} onClose={closePart} />;
  return (
    <Suspense fallback={<Busy />}>
      <KindergartenPage name={part} child={member} onClose={closePart} />
    </Suspense>
  );
}
