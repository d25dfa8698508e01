import { Common } from "@/common";
import { withCommonContext } from "@/services/context";
import { ScreenBase, ScreenLayout } from "@/ui/screen";
import { Steps } from "@/ui/steps";
import { TopBar } from "@/ui/top-bar";
import { CatalogueWalk, type Step } from "./catalogue-walk";

/** The catalogue of the support that the city offers to people in difficulties. */
class MorvikWspiera extends ScreenBase {
  static componentName = "MorvikWspiera";
  private readonly steps = new Steps<Step>();

  backPress = () => {
    if (!this.steps.back()) this.leave();
  };

  render() {
    return (
      <ScreenLayout
        topMenu={
          <TopBar
            navigation={this.props.navigation}
            title={this.t.text("title", "wspiera")}
            alternativeBack={() => Common.closeAlertOrExecute(this.backPress)}
          />
        }
        page={<CatalogueWalk steps={this.steps} onBack={this.backPress} />}
      />
    );
  }
}

export default withCommonContext(MorvikWspiera);
