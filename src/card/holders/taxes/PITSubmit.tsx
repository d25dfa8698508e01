import { SignedIn } from "@/account";
import { pressBack } from "@/platform/back";
import { withCommonContext } from "@/services/context";
import { ScreenBase, ScreenLayout } from "@/ui/screen";
import { TopBar } from "@/ui/top-bar";
import { TaxProof } from "./tax-proof";

/** The proof that somebody pays their taxes in the city. */
class PITSubmit extends ScreenBase {
  static componentName = "PITSubmit";

  backPress = this.leave;

  render() {
    const { person_id: wanted } = this.parameters<"PITSubmit">();
    return (
      <ScreenLayout
        topMenu={
          <TopBar
            navigation={this.props.navigation}
            title={this.t.text("pit_submitter.screen", "cards")}
            alternativeBack={pressBack}
          />
        }
        page={
          <SignedIn>
            {({ person_id = "" }) => <TaxProof key={wanted} personId={wanted ?? person_id} />}
          </SignedIn>
        }
      />
    );
  }
}

export default withCommonContext(PITSubmit);
