import { SignedIn } from "@/account";
import { Common } from "@/common";
import { pressBack } from "@/platform/back";
import { withCommonContext } from "@/services/context";
import { ScreenBase, ScreenLayout } from "@/ui/screen";
import { TopBar } from "@/ui/top-bar";
import { LoginFirst } from "./login-first";
import { Wizard } from "./member/wizard";

/** Adds somebody to the family's account. */
class CardSubmitPerson extends ScreenBase {
  static componentName = "CardSubmitPerson";
  private step = "Add family member";

  backPress = this.leave;
  screenName = () => this.step;

  private setStep = (name: string) => {
    this.step = name;
    if (this.props.navigation?.isFocused()) Common.setScreenName(name);
  };

  render() {
    return (
      <ScreenLayout
        topMenu={
          <TopBar
            navigation={this.props.navigation}
            title={this.t.text("title", "cards")}
            alternativeBack={pressBack}
            getScreenName={this.screenName}
          />
        }
        page={
          <SignedIn guest={<LoginFirst />}>
            {(person) => <Wizard person={person} onLeave={this.leave} onStep={this.setStep} />}
          </SignedIn>
        }
      />
    );
  }
}

export default withCommonContext(CardSubmitPerson);
