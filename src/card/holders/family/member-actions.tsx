import { ActionTiles, pageIcons, pagesOf } from "@/children";
import { Common } from "@/common";
import { useLang } from "@/services/context";
import { useScreen } from "@/ui/screen/use-screen";
import { cancelLabel } from "./card";
import { useChanges } from "./changes";
import type { FamilyMember, MemberPart } from "./member";
import { renewFamily, useChangeMember } from "./queries";

interface Props {
  member: FamilyMember;
  /** The member is the signed-in person. */
  isOwn: boolean;
  onPart: (part: MemberPart) => void;
}

/** What the resident can do for a member. */
export function MemberActions({ member, isOwn, onPart }: Props) {
  const { t } = useLang("cards");
  const { navigation } = useScreen();
  const { cancelCard, detach } = useChanges();
  const changeMember = useChangeMember();
  const isChild = member.is_child;
  const isChangeable = !member.external_account;
  const isInKindergarten = isChild && !isOwn && Boolean(member.kindergarten_group_name);
  const mayHaveCard = isChangeable && !(isOwn && isChild);
  const cancel = cancelLabel(member);
  const whose = { third_person: isOwn ? 0 : 1, person_id: member.id } as const;

  const tiles = [
    ...pagesOf(member).map(
      (page) =>
        ({
          icon: pageIcons[page],
          label: t.text(page),
          isOffered: isInKindergarten,
          onPress: () => onPart(page),
        }) as const,
    ),
    {
      icon: "common/close",
      label: t.word("request_cancels", cancel),
      isOffered: mayHaveCard && cancel,
      onPress: () => cancelCard(member),
    },
    {
      icon: "menu/card",
      label: t.text("submit_request"),
      isOffered: mayHaveCard && !cancel,
      onPress: () => navigation?.navigate("CardSubmitRequest", whose),
    },
    {
      icon: "menu/card",
      label: "CardSubmitV2",
      isOffered: Common.hooks.hookEntryCardSubmitV2,
      onPress: () => navigation?.navigate("CardSubmitV2", whose),
    },
    {
      icon: "common/edit",
      label: t.text("edit_info"),
      isOffered: isChangeable,
      onPress: () =>
        navigation?.navigate("CardsPersonEdit", {
          person: member,
          mode: "profile",
          editEnabled: true,
          person_set_time: Date.now(),
          onSaved: (changes) => {
            changeMember(member.id, () => changes);
            renewFamily();
          },
        }),
    },
    {
      icon: "common/lock",
      label: t.text("set_email_and_pass"),
      isOffered: isChangeable && isChild && !isOwn && !member.has_account,
      onPress: () => onPart("account"),
    },
    {
      icon: "common/trash",
      label: t.text("detach_person"),
      isOffered: isChangeable && !isChild && !isOwn,
      onPress: () => detach(member),
    },
  ] as const;
  return <ActionTiles tiles={tiles.filter(({ isOffered }) => isOffered)} />;
}
