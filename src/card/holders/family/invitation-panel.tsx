import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { AppButton } from "@/ui/button/app-button";
import { useChanges } from "./changes";
import { MemberFact } from "./fact";
import type { FamilyMember } from "./member";

/** The state of an invitation, with buttons to send it again or cancel it. */
export function InvitationPanel({ member }: { member: FamilyMember }) {
  const { t } = useLang("cards");
  const { cancelInvitation, resendInvitation } = useChanges();
  const { declined } = member;
  return (
    <View style={styles.panel}>
      <MemberFact label={t.text(member.is_foreigner ? "docnum" : "pesel")} value={member.pesel} isPrivate />
      <MemberFact label={t.text("date_add")} value={member.date_of_creation} />
      <MemberFact
        label={t.text(declined ? "declined_on" : "last_email")}
        value={declined || member.email_date}
      />
      {member.can_resend_email && (
        <AppButton
          text={t.text("resend_email")}
          onPressInstant
          onPress={() => resendInvitation(member)}
          style={styles.button}
        />
      )}
      {!declined && (
        <AppButton
          text={t.text("cancel_request")}
          mode="red"
          onPress={() => cancelInvitation(member)}
          style={styles.button}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 12, paddingTop: 8, paddingHorizontal: 20, paddingBottom: 16 },
  button: { width: 240, marginVertical: 2, alignSelf: "center" },
});
