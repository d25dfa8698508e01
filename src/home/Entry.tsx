import { useContext, useEffect, useState } from "react";
import { View } from "react-native";
import { Common } from "@/common";
import { CommonContext, useCurrentTheme, useNavigation } from "@/services/context";
import { screen } from "@/ui/screen";
import { MainSkeleton, OnboardingSkeleton } from "./skeletons";

/** The first screen of the stack: a still picture of the screen that the root is about to open. */
export default screen("Entry", () => {
  const { backgroundColor } = useCurrentTheme().themeStyles.shapes;
  const isWaiting = useHandover();
  const Skeleton = Common.onboarded ? MainSkeleton : OnboardingSkeleton;
  return <View style={{ flex: 1, backgroundColor }}>{isWaiting && <Skeleton />}</View>;
});

/** Hands the stack's navigation to the root. Returns true if the root hasn't opened another screen at once. */
function useHandover() {
  const navigation = useNavigation();
  const { setNavigation } = useContext(CommonContext);
  const [isWaiting, setWaiting] = useState(false);
  useEffect(() => {
    if (!navigation) return;
    // Usually the next screen covers this one from the start.
    let wasSeen = !navigation.isFocused();
    const end = navigation.addListener("focus", () => {
      if (wasSeen) navigation.navigate("Main");
      wasSeen = true;
    });
    setNavigation(navigation);
    setWaiting(navigation.isFocused());
    return end;
  }, [navigation, setNavigation]);
  return isWaiting;
}
