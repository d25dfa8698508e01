import { withCommonContext } from "@/services/context";
import { ScreenBase, ScreenLayout } from "@/ui/screen";
import { TopBar } from "@/ui/top-bar";
import { PrivacyPolicy } from "./questions";

class AnimalsFAQPrivacyStandalone extends ScreenBase {
  static componentName = "AnimalsFAQPrivacyStandalone";
  backPress = this.leave;

  render() {
    return (
      <ScreenLayout
        topMenu={
          <TopBar navigation={this.props.navigation} title={this.t.text("privacy_title", "animals")} />
        }
        page={<PrivacyPolicy />}
      />
    );
  }
}

export default withCommonContext(AnimalsFAQPrivacyStandalone);
