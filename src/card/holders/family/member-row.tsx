import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { nameOf, PersonRow } from "@/children";
import { useCurrentTheme, useLang } from "@/services/context";
import { Pressable } from "@/ui/button/pressable";
import { Separator } from "@/ui/separator";
import { Text } from "@/ui/text";
import type { FamilyMember } from "./member";

interface Props {
  member: FamilyMember;
  /** The member is the signed-in person. */
  isOwn?: boolean;
  isOpen: boolean;
  onToggle: () => void;
  /** Opens the member's page. Without it, the row has no button for that. */
  onManage?: () => void;
  status: ReactNode;
  /** Shown while the row is open. */
  children: ReactNode;
}

/** A member of the family, or an invited person. */
export function MemberRow({ member, isOwn, isOpen, onToggle, onManage, status, children }: Props) {
  const { t } = useLang("cards");
  const { shapes } = useCurrentTheme().themeStyles;
  const kind = isOwn ? t.text("my").toUpperCase() : t.text(member.is_child ? "children" : "adults");
  const family = isOwn ? "" : ` | ${t.text("family1")}`;
  return (
    <View style={isOpen && { backgroundColor: shapes.backgroundColor }}>
      <Pressable
        role={onManage && "button"}
        aria-label={onManage && [kind + family, ...nameOf(member)].join(" ")}
        disabled={!onManage}
        onPress={onManage}
        hitSlop={{ top: 0, bottom: 12 }}
        style={styles.kind}
      >
        <Text kind="small" colour="familyBlue">
          {isOwn ? kind : <Text colour="light">{kind}</Text>}
          {family}
        </Text>
      </Pressable>
      <PersonRow names={nameOf(member)} isOpen={isOpen} isFaint={member.unconfirmed} onPress={onToggle}>
        {status}
      </PersonRow>
      {isOpen && children}
      <Separator />
    </View>
  );
}

const styles = StyleSheet.create({
  kind: { minHeight: 32, alignItems: "flex-end", justifyContent: "flex-end", paddingHorizontal: 20 },
});
