import { LinearGradient } from "expo-linear-gradient";
import { type ReactNode, useMemo, useState } from "react";
import { View } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { outOfReach } from "../out-of-reach";
import { sharedStyles } from "../styles";
import { CoverContext } from "./cover";

interface Props {
  topMenu: ReactNode;
  page: ReactNode;
  /** The ground changes its colour from corner to corner, not from top to bottom. */
  isDiagonal?: boolean;
}

const cornerToCorner = { start: { x: 0, y: 0 }, end: { x: 1, y: 1 } };

/** A screen's header and its page on the theme's ground. The header lies over the page, whose top 56 units stay free. */
export function ScreenLayout({ topMenu, page, isDiagonal }: Props) {
  const { bgGradientColors } = useCurrentTheme().themeStyles;
  const [isCovered, setCovered] = useState(false);
  const cover = useMemo(() => ({ isCovered, setCovered }), [isCovered]);
  return (
    <LinearGradient
      colors={bgGradientColors}
      {...(isDiagonal && cornerToCorner)}
      style={sharedStyles.container}
    >
      <CoverContext.Provider value={cover}>{topMenu}</CoverContext.Provider>
      <View style={sharedStyles.container} {...outOfReach(isCovered)}>
        {page}
      </View>
    </LinearGradient>
  );
}
