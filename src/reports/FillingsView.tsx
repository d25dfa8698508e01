import { ScrollView } from "react-native";
import { withCommonContext } from "@/services/context";
import { ScreenBase, ScreenLayout } from "@/ui/screen";
import { TopBar } from "@/ui/top-bar";
import { FillingDetails } from "./FillingDetails";

/** One report on a screen of its own: from the map, or from a notification. */
class FillingsView extends ScreenBase {
  static componentName = "FillingsView";
  backPress = this.leave;

  render() {
    const { navigation } = this.props;
    const { id = "" } = this.parameters<"FillingsView">();
    return (
      <ScreenLayout
        topMenu={<TopBar navigation={navigation} title="Asystent" />}
        page={
          <ScrollView>
            <FillingDetails key={id} id={id} mode="single" />
          </ScrollView>
        }
      />
    );
  }
}

export default withCommonContext(FillingsView);
