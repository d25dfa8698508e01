import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { nameOf, PersonRow } from "@/children";
import { useCurrentTheme, useLang } from "@/services/context";
import { isYes } from "@/services/values";
import { Pressable } from "@/ui/pressable";
import { Separator } from "@/ui/separator";
import { Text } from "@/ui/text";
import type { FamilyMember } from "./member";

interface Props {
  member: FamilyMember;
  /** The person who looks at the family. */
  isOwn?: boolean;
  isOpen: boolean;
  onToggle: () => void;
  /** Goes straight to the member's page, if there is one. */
  onManage?: () => void;
  /** How it stands with the member. */
  status: ReactNode;
  /** What shows while the row is open. */
  children: ReactNode;
}

/** One of the family, or somebody who may become one. */
export function MemberRow({ member, isOwn, isOpen, onToggle, onManage, status, children }: Props) {
  const { shapes } = useCurrentTheme().themeStyles;
  return (
    <View style={isOpen && { backgroundColor: shapes.backgroundColor }}>
      <Pressable
        role={onManage && "button"}
        disabled={!onManage}
        onPress={onManage}
        hitSlop={{ top: 0, bottom: 12 }}
        style={styles.kind}
      >
        <Kind member={member} isOwn={isOwn} />
      </Pressable>
      <PersonRow
        names={nameOf(member)}
        isOpen={isOpen}
        isFaint={isYes(member.unconfirmed)}
        onPress={onToggle}
      >
        {status}
      </PersonRow>
      {isOpen && children}
      <Separator />
    </View>
  );
}

function Kind({ member, isOwn }: Pick<Props, "member" | "isOwn">) {
  const { t } = useLang("cards");
  if (isOwn)
    return (
      <Text kind="small" colour="familyBlue">
        {t.text("my").toUpperCase()}
      </Text>
    );
  return (
    <Text kind="small" colour="familyBlue">
      <Text colour="light">{t.text(isYes(member.is_child) ? "children" : "adults")}</Text>
      {` | ${t.text("family1")}`}
    </Text>
  );
}

const styles = StyleSheet.create({
  kind: { minHeight: 32, alignItems: "flex-end", justifyContent: "flex-end", paddingHorizontal: 20 },
});
