import { withCommonContext } from "@/services/context";
import { ScreenBase, ScreenLayout } from "@/ui/screen";
import { TopBar } from "@/ui/top-bar";
import { AdoptionRules } from "./questions";

class AnimalsFAQStandalone extends ScreenBase {
  static componentName = "AnimalsFAQStandalone";
  backPress = this.leave;

  render() {
    return (
      <ScreenLayout
        topMenu={<TopBar navigation={this.props.navigation} title={this.t.text("faq_title", "animals")} />}
        page={<AdoptionRules />}
      />
    );
  }
}

export default withCommonContext(AnimalsFAQStandalone);
