import { ActivityIndicator } from "react-native";
import { withCommonContext } from "@/services/context";
import { FormattedText } from "@/ui/formatted-text";
import { ScreenBase, ScreenLayout } from "@/ui/screen";
import { sharedStyles } from "@/ui/styles";
import { TopBar } from "@/ui/top-bar";

/** One rule or consent of the city, in the language of the moment. */
class FormattedAgreements extends ScreenBase {
  static componentName = "FormattedAgreements";

  backPress = this.leave;

  render() {
    const { navigation } = this.props;
    const { agreements, getAgreement, title } = this.parameters<"FormattedAgreements">();
    const shown = agreements ? getAgreement?.(agreements, this.lang.title) : undefined;
    const text = shown?.textFormatted || shown?.text;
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
          text ? (
            <FormattedText title={shown?.title} text={text} onBackPress={this.leave} />
          ) : (
            <ActivityIndicator
              size="large"
              style={sharedStyles.container}
              color={this.themeStyles.shapes.activityColor}
            />
          )
        }
      />
    );
  }
}

export default withCommonContext(FormattedAgreements);
