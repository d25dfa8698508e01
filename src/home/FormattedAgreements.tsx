import { LinearGradient } from "expo-linear-gradient";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import type { AgreementEntry, FormattedAgreementsParams } from "@/services/agreements";
import { withCommonContext } from "@/services/context";
import { FormattedText } from "@/ui/formatted-text";
import { ScreenBase, ScreenLayout } from "@/ui/screen";
import { sharedStyles } from "@/ui/styles";
import { TopBar } from "@/ui/top-bar";

/** One rule or consent of the city, in the language of the moment. */
class FormattedAgreements extends ScreenBase {
  static componentName = "FormattedAgreements";
  private read?: { agreements: unknown; language: string; entry?: AgreementEntry };

  backPress = this.leave;

  private get params() {
    return (this.props.route?.params ?? {}) as FormattedAgreementsParams;
  }

  /** It may cost something to find, so it is looked up when the language or the agreements change. */
  private get entry() {
    const { agreements, getAgreement } = this.params;
    const language = this.lang.title;
    if (!agreements || !getAgreement) return undefined;
    if (this.read?.agreements !== agreements || this.read.language !== language)
      this.read = { agreements, language, entry: getAgreement(agreements, language) };
    return this.read.entry;
  }

  render() {
    const { navigation } = this.props;
    const { textFormatted, title } = this.entry ?? {};
    return (
      <LinearGradient colors={this.themeStyles.bgGradientColors} style={sharedStyles.container}>
        <ScreenLayout
          topMenu={
            <TopBar
              navigation={navigation}
              title={this.params.title ?? this.t.text("regulations.title", "about")}
              alternativeBack={this.leave}
            />
          }
          page={
            <View style={styles.page}>
              {textFormatted ? (
                <FormattedText title={title} text={textFormatted} onBackPress={this.leave} />
              ) : (
                <ActivityIndicator
                  size="large"
                  style={styles.busy}
                  color={this.themeStyles.buttonColors.icons}
                />
              )}
            </View>
          }
        />
      </LinearGradient>
    );
  }
}

export default withCommonContext(FormattedAgreements);

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: 56 },
  busy: { flex: 1 },
});
