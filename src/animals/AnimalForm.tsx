import { withCommonContext } from "@/services/context";
import { ScreenBase, ScreenLayout } from "@/ui/screen";
import { TopBar } from "@/ui/top-bar";
import { AdoptionForm } from "./adoption-form";

/** Asks the shelter for the virtual adoption of an animal. */
class AnimalForm extends ScreenBase {
  static componentName = "AnimalForm";
  backPress = this.leave;

  render() {
    const { animal } = this.parameters<"AnimalForm">();
    return (
      <ScreenLayout
        topMenu={
          <TopBar navigation={this.props.navigation} title={this.t.text("form", "animals")} noSideMenu />
        }
        page={animal && <AdoptionForm key={animal.id} animal={animal} />}
      />
    );
  }
}

export default withCommonContext(AnimalForm);
