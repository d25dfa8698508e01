import { StyleSheet, View } from "react-native";
import { settings } from "@/common";
import { useCurrentTheme, useLang } from "@/services/context";
import { openLink } from "@/services/links";
import { AppButton } from "@/ui/button/app-button";
import { Icon } from "@/ui/icon";
import { useScreen } from "@/ui/screen/use-screen";
import { LayoutStyles } from "@/ui/styles";
import { Text } from "@/ui/text";

/** The heading of an important text. */
export function Notice({ kind }: { kind: "warning" | "important" }) {
  const { t } = useLang("reservation");
  const { fontColors, buttonColors, shapes } = useCurrentTheme().themeStyles;
  return (
    <View style={[styles.notice, { borderColor: shapes.lightSemitransparentBorder }]}>
      <Icon
        picture="common/info"
        style={styles.icon}
        tintColor={kind === "warning" ? fontColors.red : buttonColors.icons}
      />
      <Text kind="entry" role="heading">
        {t.text(kind)}
      </Text>
    </View>
  );
}

/** Stands above the login form: who can book here, and where others can. */
export function ForGuests() {
  const { t } = useLang("reservation");
  return (
    <View style={[styles.texts, LayoutStyles.get().fieldsContainer]}>
      <Notice kind="warning" />
      <Text kind="body">{t.text("login1")}</Text>
      <Text kind="body">
        {`${t.text("login2")} `}
        <Text role="link" style={styles.link} onPress={() => openLink(settings.bookingPage)}>
          {t.text("login3")}
        </Text>
        .
      </Text>
    </View>
  );
}

/** A visit requires a valid card. After applying for one, the resident has to wait for it. */
export function CardNeeded({ state, onBack }: { state: number; onBack: () => void }) {
  const { t } = useLang("reservation");
  const { navigation } = useScreen();
  const mayApply = !(state >= 1 && state <= 3);
  return (
    <View style={[styles.texts, LayoutStyles.get().fieldsContainer]}>
      <Notice kind="warning" />
      <Text kind="body">{t.text("only_with_card")}</Text>
      {mayApply ? (
        <AppButton
          text={t.text("submit_card_request")}
          onPress={() => navigation?.navigate("CardSubmitRequest")}
        />
      ) : (
        <AppButton text={t.text("return", "common")} onPress={onBack} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
  },
  icon: { width: 24, height: 24 },
  texts: { gap: 15, paddingTop: 20 },
  link: { textDecorationLine: "underline" },
});
