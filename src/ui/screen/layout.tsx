import type { ReactNode } from "react";
import { View } from "react-native";
import { sharedStyles } from "../styles";

/** A screen's header and its page. The header lies over the page, whose top 56 units stay free. */
export function ScreenLayout({ topMenu, page }: { topMenu: ReactNode; page: ReactNode }) {
  return (
    <View style={sharedStyles.container}>
      {topMenu}
      {page}
    </View>
  );
}
