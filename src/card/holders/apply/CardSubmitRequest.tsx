import { StackActions } from "@react-navigation/native";
import { SignedIn } from "@/account";
import { pressBack } from "@/platform/back";
import { withCommonContext } from "@/services/context";
import { ScreenBase, ScreenLayout } from "@/ui/screen";
import { TopBar } from "@/ui/top-bar";
import { LoginFirst } from "./login-first";
import { Applicant } from "./request/wizard";

/** Applies for the resident card, for oneself or for a member of the household. */
class CardSubmitRequest extends ScreenBase {
  static componentName = "CardSubmitRequest";

  /** To where the person's cards are, which needn't have been open before. */
  backPress = () => {
    const { navigation } = this.props;
    const { from_main = 0 } = this.parameters<"CardSubmitRequest">();
    if (navigation?.isFocused()) navigation.dispatch(StackActions.popTo(from_main > 0 ? "Main" : "Cards"));
  };

  render() {
    const { third_person, person_id, renew = 0 } = this.parameters<"CardSubmitRequest">();
    return (
      <ScreenLayout
        topMenu={
          <TopBar
            navigation={this.props.navigation}
            title={this.t.text("title", "cards")}
            alternativeBack={pressBack}
          />
        }
        page={
          <SignedIn guest={<LoginFirst />}>
            {(person) => (
              <Applicant
                key={this.openingNumber}
                person={person}
                member={third_person === 1 ? person_id : undefined}
                isRenewal={renew > 0}
                onLeave={this.backPress}
              />
            )}
          </SignedIn>
        }
      />
    );
  }
}

export default withCommonContext(CardSubmitRequest);
