import { LinearGradient } from "expo-linear-gradient";
import type { ReactNode } from "react";
import { useCurrentTheme } from "@/services/context";
import { sharedStyles } from "../styles";

interface Props {
  /** It changes its colour from corner to corner, not from top to bottom. */
  isDiagonal?: boolean;
  children: ReactNode;
}

const cornerToCorner = { start: { x: 0, y: 0 }, end: { x: 1, y: 1 } };

/** The background of a whole screen. `ScreenLayout` has it already. */
export const Ground = ({ isDiagonal, children }: Props) => (
  <LinearGradient
    colors={useCurrentTheme().themeStyles.bgGradientColors}
    {...(isDiagonal && cornerToCorner)}
    style={sharedStyles.container}
  >
    {children}
  </LinearGradient>
);
