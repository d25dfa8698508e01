import { pictures } from "@assets/pictures";
import {
  ActivityIndicator,
  type ImageSourcePropType,
  Pressable,
  ScrollView,
  StyleSheet,
  View,
} from "react-native";
import { type LanguageRecord, langs, type TextKey } from "@/i18n";
import { withCommonContext } from "@/services/context";
import { CachedSvgImage, Icon } from "@/ui/icon";
import { PageTitle } from "@/ui/page-title";
import { ScreenBase } from "@/ui/screen";
import { sharedStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import { Toggle } from "@/ui/toggle";

/** The choice of the language. Its title is in English too, for those who can't read the language that is set. */
class Languages extends ScreenBase<object, { awaited?: LanguageRecord }> {
  static componentName = "Languages";
  state: { awaited?: LanguageRecord } = {};

  backPress = this.leave;

  render() {
    const { shapes } = this.themeStyles;
    return (
      <View style={[sharedStyles.container, { backgroundColor: shapes.backgroundColor }]}>
        {this.renderHeader()}
        <ScrollView role="radiogroup" aria-label={this.title}>
          {langs.map(this.renderRow)}
        </ScrollView>
      </View>
    );
  }

  private get title() {
    return `${this.t.text("title", "langs")} (Interface language)`;
  }

  private get line() {
    return [styles.line, { borderColor: this.themeStyles.shapes.separatorColorSafe }];
  }

  private renderHeader() {
    const leave = (label: TextKey<"common">, icon: ImageSourcePropType, size: object) => (
      <Pressable
        role="button"
        aria-label={this.t.text(label, "common")}
        style={styles.leave}
        hitSlop={7}
        onPress={this.leave}
      >
        <Icon picture={icon} style={size} />
      </Pressable>
    );
    return (
      <View style={this.line}>
        {leave("back", pictures["header/back"], styles.arrow)}
        <PageTitle colour="blueLight" style={styles.title}>
          {this.title}
        </PageTitle>
        {leave("acc_close", pictures["header/close"], styles.cross)}
      </View>
    );
  }

  private readonly choose = async (lang: LanguageRecord) => {
    this.setState({ awaited: lang });
    await this.props.langs.setLang(lang);
    this.setState(({ awaited }) => (awaited === lang ? { awaited: undefined } : null));
  };

  private readonly renderRow = (lang: LanguageRecord) => {
    const isCurrent = lang.title === this.lang.title;
    const flag = lang.title === "ua" ? "language/ukrainian" : "language/polish";
    return (
      <Toggle
        key={lang.title}
        role="radio"
        checked={isCurrent}
        label={lang.titleFull}
        onPress={() => this.choose(lang)}
        style={this.line}
      >
        <CachedSvgImage pngSource={pictures[flag]} style={styles.flag} />
        <Text style={[styles.name, { color: this.themeStyles.fontColors.light }]}>{lang.titleFull}</Text>
        {isCurrent && <Icon picture="common/check" style={styles.check} />}
        {!isCurrent && lang === this.state.awaited && (
          <ActivityIndicator color={this.themeStyles.buttonColors.icons} />
        )}
      </Toggle>
    );
  };
}

export default withCommonContext(Languages);

const text = { flex: 1, fontFamily: "overpassregular", fontSize: 16, lineHeight: 20 } as const;

const styles = StyleSheet.create({
  line: {
    minHeight: 55,
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: 20,
    borderBottomWidth: 1,
  },
  leave: { width: 30, height: 55, alignItems: "center", justifyContent: "center" },
  arrow: { width: 30, height: 21 },
  cross: { width: 17, height: 17 },
  title: { ...text, textAlign: "center" },
  flag: { width: 40, height: 27, marginRight: 15 },
  name: text,
  check: { width: 20, height: 20 },
});
