import { pictures } from "@assets/pictures";
import { ScrollView, StyleSheet, View } from "react-native";
import { Common, settings } from "@/common";
import type { TextKey } from "@/i18n";
import { inLanguage } from "@/services/agreements";
import { withCommonContext } from "@/services/context";
import { openLink } from "@/services/links";
import type { Destination } from "@/services/routes";
import { AppButton } from "@/ui/app-button";
import { Icon } from "@/ui/icon";
import { ScreenBase, ScreenLayout } from "@/ui/screen";
import { LayoutStyles } from "@/ui/styles";
import type { TextReaderParameters } from "@/ui/TextReader";
import { Text } from "@/ui/text";
import { TopBar } from "@/ui/top-bar";
import { IconRow } from "./icon-row";
import { CityEmblem, CityOutline } from "./outline";

/** About the app, the city behind it, and ways to reach both. */
class About extends ScreenBase {
  static componentName = "About";

  private readonly go = (...to: Destination) => this.props.navigation?.navigate(...to);

  /** Opens a text of the start-up data; the reader asks again when the language changes. */
  private read(name: string, parameters?: TextReaderParameters) {
    const getTranslatedContent = (language: string) => {
      const { title, html } = inLanguage("statics", language)?.[name] ?? {};
      return { title, innerTitle: title, subtitle: title, html };
    };
    this.go("TextReader", { ...parameters, getTranslatedContent });
  }

  render() {
    return (
      <ScreenLayout
        topMenu={<TopBar navigation={this.props.navigation} title={this.t.text("about.title", "about")} />}
        page={
          <>
            <CityOutline />
            <ScrollView contentContainerStyle={[styles.page, LayoutStyles.get().fieldsContainer]}>
              {this.renderRows()}
              {this.renderButtons()}
              {this.renderVersion()}
            </ScrollView>
          </>
        }
      />
    );
  }

  private renderRows() {
    const view = <CityEmblem />;
    const rows = [
      ["about_us", "about/about-us", () => this.read("about_us_app", { view })],
      ["title", "about/about-app", () => this.read("about_app_app", { view })],
      ["regulations", "about/rules", () => this.go("Agreements")],
      ["tutorial", "about/tutorial", () => openLink(settings.tutorial)],
      ["intro", "about/introduction", () => this.go("Onboarding", { forced: true })],
      ["update", "about/update", () => this.go("UpdateCheck")],
      ["accessibility", "about/accessibility", () => this.read("about_us_accessibility")],
    ] as const;
    return rows.map(([key, icon, onPress]) => (
      <IconRow
        key={key}
        icon={pictures[icon]}
        text={this.t.text(`about.${key}`, "about")}
        onPress={onPress}
      />
    ));
  }

  private renderButtons() {
    const button = (key: TextKey<"about", "about">, icon: "menu/phone" | "menu/bug", onPress: () => void) => (
      <AppButton
        mode="framed"
        style={styles.button}
        customTextStyle={styles.buttonText}
        text={this.t.text(`about.${key}`, "about")}
        leftIcon={<Icon picture={icon} style={styles.buttonIcon} />}
        onPress={onPress}
      />
    );
    return (
      <View style={styles.buttons}>
        {button("call_us", "menu/phone", () => openLink(`tel:${settings.contact.phone.replaceAll(" ", "")}`))}
        {button("submit_report", "menu/bug", () => this.go("SubmitBugReport"))}
      </View>
    );
  }

  private renderVersion() {
    const { fontColors } = this.themeStyles;
    return (
      <View style={styles.version}>
        <Text style={[styles.versionLabel, { color: fontColors.blueLight }]}>
          {this.t.text("about.version", "about")}:
        </Text>
        <Text style={[styles.versionName, { color: fontColors.light }]}>{Common.buildVersion}</Text>
      </View>
    );
  }
}

export default withCommonContext(About);

const styles = StyleSheet.create({
  page: { paddingTop: 10, paddingBottom: 30 },
  buttons: { flexDirection: "row", gap: 20, marginTop: 20 },
  button: { flex: 1, width: undefined },
  buttonText: { fontSize: 13 },
  buttonIcon: { width: 22, height: 22 },
  version: { flexDirection: "row", justifyContent: "center", gap: 5, marginTop: 10 },
  versionLabel: { fontFamily: "overpassregular", fontSize: 11 },
  versionName: { fontFamily: "overpassthin", fontSize: 11 },
});
