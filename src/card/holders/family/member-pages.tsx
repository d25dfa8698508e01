import { type ReactNode, Suspense } from "react";
import { KindergartenPage } from "@/children";
import type { Id } from "@/services/values";
import { Awaited } from "@/ui/answer/awaited";
import { Busy } from "@/ui/answer/busy";
import { useBack } from "@/ui/screen/use-screen";
import { ChildAccount } from "./child-account";
import type { FamilyMember, MemberPart } from "./member";
import { MemberSkeleton } from "./member-page";
import { useMember } from "./queries";

interface Props {
  id: Id;
  onClose: () => void;
  children: (member: FamilyMember) => ReactNode;
}

/** A page that needs the full record of a member. */
export function WithMember({ id, onClose, children }: Props) {
  useBack(onClose);
  return (
    <Awaited answer={useMember(id)} waiting={<MemberSkeleton />}>
      {children}
    </Awaited>
  );
}

interface PartProps {
  part: MemberPart | undefined;
  member: FamilyMember;
  onClose: () => void;
}

export function PartPage({ part, member, onClose }: PartProps) {
  if (!part) return null;
  if (part === "account") return <ChildAccount member={member} onClose={onClose} />;
  return (
    <Suspense fallback={<Busy />}>
      <KindergartenPage name={part} child={member} />
    </Suspense>
  );
}
