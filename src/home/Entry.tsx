import { View } from "react-native";
import { Common } from "@/common";
import { withCommonContext } from "@/services/context";
import { ScreenBase } from "@/ui/screen";
import { MainSkeleton, OnboardingSkeleton } from "./skeletons";

declare module "@/common" {
  interface CommonRecord {
    /** The person has left the first screen behind: whoever comes back to it goes on to the dashboard. */
    entryFocusedOnce?: boolean;
  }
}

/** Where the stack begins: a still picture of the screen that the root is about to open. */
class Entry extends ScreenBase<object, { waits: boolean }> {
  static componentName = "Entry";
  state = { waits: false };

  componentDidMount() {
    super.componentDidMount();
    const { navigation, setNavigation } = this.props;
    if (!navigation) return;
    navigation.addListener("focus", () => {
      if (Common.entryFocusedOnce) navigation.navigate("Main");
      else Common.entryFocusedOnce = true;
    });
    // Mostly the next screen lies over this one from the start, and nobody sees it.
    Common.entryFocusedOnce = !navigation.isFocused();
    setNavigation(navigation);
    if (navigation.isFocused()) this.setState({ waits: true });
  }

  render() {
    const Skeleton = Common.onboarded ? MainSkeleton : OnboardingSkeleton;
    return (
      <View style={{ flex: 1, backgroundColor: this.themeStyles.shapes.backgroundColor }}>
        {this.state.waits && <Skeleton />}
      </View>
    );
  }
}

export default withCommonContext(Entry);
