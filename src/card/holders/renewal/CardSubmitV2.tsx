import { SignedIn } from "@/account";
import { pressBack } from "@/platform/back";
import { withCommonContext } from "@/services/context";
import { ScreenBase, ScreenLayout } from "@/ui/screen";
import { TopBar } from "@/ui/top-bar";
import { Renewal } from "./renewal";

/** A form for the renewal of a card that is still being prepared: it sends nothing. Only developers reach it. */
class CardSubmitV2 extends ScreenBase {
  static componentName = "CardSubmitV2";
  backPress = this.leave;

  render() {
    const { person_id } = this.parameters<"CardSubmitV2">();
    return (
      <ScreenLayout
        topMenu={
          <TopBar
            navigation={this.props.navigation}
            title={this.t.text("submit.title", "cards")}
            alternativeBack={pressBack}
          />
        }
        page={
          <SignedIn>
            {(person) => <Renewal key={this.openingNumber} person={person} member={person_id} />}
          </SignedIn>
        }
      />
    );
  }
}

export default withCommonContext(CardSubmitV2);
