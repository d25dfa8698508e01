import { pictures } from "@assets/pictures";
import { ScrollView, StyleSheet, View } from "react-native";
import { Common, settings } from "@/common";
import type { TextKey } from "@/i18n";
import { useLang, useNavigation } from "@/services/context";
import { fixedText, page } from "@/services/fixed-text";
import { openLink } from "@/services/links";
import { AppButton } from "@/ui/button/app-button";
import { Icon } from "@/ui/icon";
import { ScreenLayout, screen } from "@/ui/screen";
import { LayoutStyles } from "@/ui/styles";
import type { TextReaderParameters } from "@/ui/TextReader";
import { Text } from "@/ui/text";
import { IconRow } from "./icon-row";
import { CityEmblem, CityOutline } from "./outline";

/** About the app, the city behind it, and ways to reach both. */
export default screen("About", () => (
  <ScreenLayout title={useLang("about").t.text("about.title")}>
    <CityOutline />
    <ScrollView contentContainerStyle={[styles.page, LayoutStyles.get().fieldsContainer]}>
      <Rows />
      <Buttons />
      <Version />
    </ScrollView>
  </ScreenLayout>
));

function Rows() {
  const { t } = useLang("about");
  const navigation = useNavigation();
  /** Opens a text of the start-up data. The reader asks for it anew when the language changes. */
  const read = (name: string, parameters?: TextReaderParameters) => {
    const getTranslatedContent = (language: string) => {
      const { title, html } = fixedText(name, language, page) ?? {};
      return { title, innerTitle: title, subtitle: title, html };
    };
    navigation?.navigate("TextReader", { ...parameters, getTranslatedContent });
  };
  const view = <CityEmblem />;
  const rows = [
    ["about_us", "about/about-us", () => read("about_us_app", { view })],
    ["title", "about/about-app", () => read("about_app_app", { view })],
    ["regulations", "about/rules", () => navigation?.navigate("Agreements")],
    ["tutorial", "about/tutorial", () => openLink(settings.tutorial)],
    ["intro", "about/introduction", () => navigation?.navigate("Onboarding", { forced: true })],
    ["update", "about/update", () => navigation?.navigate("UpdateCheck")],
    ["accessibility", "about/accessibility", () => read("about_us_accessibility")],
  ] as const;
  return rows.map(([key, icon, onPress]) => (
    <IconRow key={key} icon={pictures[icon]} text={t.text(`about.${key}`)} onPress={onPress} />
  ));
}

function Buttons() {
  const { t } = useLang("about");
  const navigation = useNavigation();
  const button = (key: TextKey<"about", "about">, icon: "menu/phone" | "menu/bug", onPress: () => void) => (
    <AppButton
      mode="framed"
      style={styles.button}
      customTextStyle={styles.buttonText}
      text={t.text(`about.${key}`)}
      leftIcon={<Icon picture={icon} style={styles.buttonIcon} />}
      onPress={onPress}
    />
  );
  return (
    <View style={styles.buttons}>
      {button("call_us", "menu/phone", () => openLink(`tel:${settings.contact.phone.replaceAll(" ", "")}`))}
      {button("submit_report", "menu/bug", () => navigation?.navigate("SubmitBugReport"))}
    </View>
  );
}

function Version() {
  const { t } = useLang("about");
  return (
    <View style={styles.version}>
      <Text colour="blueLight" style={styles.versionLabel}>
        {t.text("about.version")}:
      </Text>
      <Text weight="thin" colour="light" style={styles.versionName}>
        {Common.buildVersion}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: 10, paddingBottom: 30 },
  buttons: { flexDirection: "row", gap: 20, marginTop: 20 },
  button: { flex: 1, width: undefined },
  buttonText: { fontSize: 13 },
  buttonIcon: { width: 22, height: 22 },
  version: { flexDirection: "row", justifyContent: "center", gap: 5, marginTop: 10 },
  versionLabel: { fontSize: 11 },
  versionName: { fontSize: 11 },
});
