import { StyleSheet, View } from "react-native";
import { nameOf } from "@/children";
import { Common } from "@/common";
import { useLang } from "@/services/context";
import type { Id } from "@/services/values";
import { AppButton } from "@/ui/button/app-button";
import { Icon } from "@/ui/icon";
import { QrCode } from "@/ui/qr-code";
import { LayoutStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import { CardClock } from "../card-clock";
import { HolderName } from "../holder-name";
import { validityOf } from "./card";
import type { FamilyMember } from "./member";
import { useMember } from "./queries";

/** A member's card, to be shown when it is checked. */
export function CardPanel({ member, onManage }: { member: FamilyMember; onManage: () => void }) {
  const { t } = useLang("cards");
  const validity = validityOf(member);
  // Loads the member's page ahead. Quietly: no message may cover the code.
  useMember(member.id, { isQuiet: true });
  return (
    <View style={styles.panel}>
      <CardClock />
      <Code number={validity.number} />
      <HolderName role="none" colour="familyBlue">
        {nameOf(member).join(" ")}
      </HolderName>
      {!member.is_child && <CardNumber {...validity} />}
      <AppButton text={t.text("manage")} onPress={onManage} style={styles.button} />
    </View>
  );
}

function Code({ number }: { number: Id | undefined }) {
  const width = Common.scaleWidth * LayoutStyles.get().landscape66Multipler;
  const size = Math.min(width, Common.scaleHeight / 2) - 180;
  if (number) return <QrCode text={number} size={size} />;
  return (
    <View style={[styles.noCode, { width: size, height: size }]}>
      <Icon picture="placeholder/photo" style={styles.sign} tintColor="#002040" />
    </View>
  );
}

function CardNumber({ number, isEnding, hasEnded }: ReturnType<typeof validityOf>) {
  const { t } = useLang("cards");
  const warning = (text: string) =>
    isEnding && (
      <Text kind="strong" colour="red" style={styles.warning}>
        {text.toUpperCase()}
      </Text>
    );
  return (
    <>
      {warning("Karta mieszkańca o numerze")}
      <Text kind="heading" role="none" colour={hasEnded ? "red" : "light"}>
        {number || (hasEnded ? t.text("lost_therm").toUpperCase() : t.text("not_issued"))}
      </Text>
      {warning(t.text("loosing_therm1"))}
    </>
  );
}

const styles = StyleSheet.create({
  panel: { alignItems: "center", gap: 12, paddingTop: 8, paddingBottom: 20 },
  noCode: {
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 10,
    backgroundColor: "rgba(255, 255, 255, 0.25)",
  },
  sign: { width: 80, height: 80 },
  warning: { textAlign: "center" },
  button: { width: 200, marginVertical: 5 },
});
