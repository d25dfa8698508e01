import { withCommonContext } from "@/services/context";
import { PageContext, PageParts } from "@/transport/section";
import { ScreenBase, ScreenLayout } from "@/ui/screen";
import { TopBar } from "@/ui/top-bar";
import ParkingPlaces from "./parking-places";

/** The parking places on a screen of their own. */
class Parking extends ScreenBase {
  static componentName = "Parking";
  private readonly parts = new PageParts();

  backPress = () => {
    if (!this.parts.back()) this.leave();
  };

  render() {
    return (
      <ScreenLayout
        topMenu={
          <TopBar
            navigation={this.props.navigation}
            title={"---Dostępność\u00a0miejsc dla OzN"}
            alternativeBack={this.backPress}
          />
        }
        page={
          <PageContext value={this.parts}>
            <ParkingPlaces />
          </PageContext>
        }
      />
    );
  }
}

export default withCommonContext(Parking);
