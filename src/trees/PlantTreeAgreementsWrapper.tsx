import { agreementsOf } from "@/services/agreements";
import { withCommonContext } from "@/services/context";
import { Busy } from "@/ui/busy";
import { FormattedText } from "@/ui/formatted-text";
import { ScreenBase, ScreenLayout } from "@/ui/screen";
import { TopBar } from "@/ui/top-bar";

/** The rules of the programme. */
class PlantTreeAgreementsWrapper extends ScreenBase {
  static componentName = "PlantTreeAgreementsWrapper";
  backPress = this.leave;

  render() {
    const { navigation } = this.props;
    const rules = agreementsOf("plant_tree", this.lang.title)[0];
    return (
      <ScreenLayout
        topMenu={<TopBar navigation={navigation} title={this.t.text("title", "trees")} />}
        page={
          rules?.textFormatted ? (
            <FormattedText title={rules.title} text={rules.textFormatted} navigation={navigation} />
          ) : (
            <Busy />
          )
        }
      />
    );
  }
}

export default withCommonContext(PlantTreeAgreementsWrapper);
