import { Common } from "@/common";
import { withCommonContext } from "@/services/context";
import { ScreenBase, ScreenLayout } from "@/ui/screen";
import { Steps } from "@/ui/steps";
import { TopBar } from "@/ui/top-bar";
import { NoticeBoard, type Step } from "./notice-board";

/** The city's notice board. */
class VUV extends ScreenBase {
  static componentName = "VUV";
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
            title={this.t.text("title", "eto")}
            alternativeBack={() => Common.closeAlertOrExecute(this.backPress)}
          />
        }
        page={<NoticeBoard steps={this.steps} onBack={this.backPress} />}
      />
    );
  }
}

export default withCommonContext(VUV);
