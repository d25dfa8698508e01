import { type ReactNode, useMemo, useState } from "react";
import { View } from "react-native";
import { outOfReach } from "../out-of-reach";
import { sharedStyles } from "../styles";
import { CoverContext } from "./cover";

/** A screen's header and its page. The header lies over the page, whose top 56 units stay free. */
export function ScreenLayout({ topMenu, page }: { topMenu: ReactNode; page: ReactNode }) {
  const [isCovered, setCovered] = useState(false);
  const cover = useMemo(() => ({ isCovered, setCovered }), [isCovered]);
  return (
    <View style={sharedStyles.container}>
      <CoverContext.Provider value={cover}>{topMenu}</CoverContext.Provider>
      <View style={sharedStyles.container} {...outOfReach(isCovered)}>
        {page}
      </View>
    </View>
  );
}
