import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { AppButton } from "@/ui/button/app-button";
import { useChanges } from "./changes";
import { Fact } from "./fact";
import type { FamilyMember } from "./member";

/** The state of an invitation, with buttons to send it again or cancel it. */
export function InvitationPanel({ member }: { member: FamilyMember }) {
  const { t } = useLang("cards");
  const { cancelInvitation, resendInvitation } = useChanges();
  const { declined } = member;
  return (
    <View style={styles.panel}>
      <Fact label={t.text(member.is_foreigner ? "docnum" : "pesel")} isPrivate>
        {member.pesel}
      </Fact>
      <Fact label={t.text("date_add")}>{member.date_of_creation}</Fact>
      <Fact label={t.text(declined ? "declined_on" : "last_email")}>{declined || member.email_date}</Fact>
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
