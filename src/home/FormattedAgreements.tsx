import { ActivityIndicator, StyleSheet, View } from "react-native";
import { withCommonContext } from "@/services/context";
import { FormattedText } from "@/ui/formatted-text";
import { ScreenBase, ScreenLayout } from "@/ui/screen";
import { TopBar } from "@/ui/top-bar";

/** One rule or consent of the city, in the language of the moment. */
class FormattedAgreements extends ScreenBase {
  static componentName = "FormattedAgreements";

  backPress = this.leave;

  render() {
    const { navigation } = this.props;
    const { agreements, getAgreement, title } = this.parameters<"FormattedAgreements">();
    const shown = agreements ? getAgreement?.(agreements, this.lang.title) : undefined;
    return (
      <ScreenLayout
        topMenu={
          <TopBar
            navigation={navigation}
            title={title ?? this.t.text("regulations.title", "about")}
            alternativeBack={this.leave}
          />
        }
        page={
          <View style={styles.page}>
            {shown?.textFormatted ? (
              <FormattedText title={shown.title} text={shown.textFormatted} onBackPress={this.leave} />
            ) : (
              <ActivityIndicator
                size="large"
                style={styles.busy}
                color={this.themeStyles.shapes.activityColor}
              />
            )}
          </View>
        }
      />
    );
  }
}

export default withCommonContext(FormattedAgreements);

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: 56 },
  busy: { flex: 1 },
});
