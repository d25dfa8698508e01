import { ScrollView } from "react-native";
import { withCommonContext } from "@/services/context";
import { ScreenBase, ScreenLayout } from "@/ui/screen";
import { TopBar } from "@/ui/top-bar";
import { ProposalView } from "./proposal-view";

/** One proposal on a screen of its own. */
class PlantTreeItemView extends ScreenBase {
  static componentName = "PlantTreeItemView";
  backPress = this.leave;

  render() {
    const { id = "" } = this.parameters<"PlantTreeItemView">();
    return (
      <ScreenLayout
        topMenu={<TopBar navigation={this.props.navigation} title={this.t.text("tree", "trees")} />}
        page={<ScrollView>{id !== "" && <ProposalView key={id} id={id} />}</ScrollView>}
      />
    );
  }
}

export default withCommonContext(PlantTreeItemView);
