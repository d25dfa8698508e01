import { LinearGradient } from "expo-linear-gradient";
import { type ReactNode, useMemo, useRef, useState } from "react";
import { type HostInstance, StyleSheet, View } from "react-native";
import { useCurrentTheme, useNavigation } from "@/services/context";
import { sharedStyles } from "../styles";
import { BeginningContext } from "./beginning";
import { useTitle } from "./captions";
import { CoverContext } from "./cover";
import { outOfReach } from "./out-of-reach";
import { HEADER_HEIGHT, TopBar } from "./top-bar";

interface Props {
  /** The text of the header, unless a part of the page sets another one with `useCaption`. */
  title?: string;
  /** Drawn in place of the usual header. */
  topMenu?: ReactNode;
  children?: ReactNode;
  /** The background changes its colour from corner to corner, not from top to bottom. */
  isDiagonal?: boolean;
}

const cornerToCorner = { start: { x: 0, y: 0 }, end: { x: 1, y: 1 } };

/** A screen's header, whose arrow does what the phone's back button does, and the page below it. */
export function ScreenLayout({ title, topMenu, children, isDiagonal }: Props) {
  const { bgGradientColors } = useCurrentTheme().themeStyles;
  const [isCovered, setCovered] = useState(false);
  const cover = useMemo(() => ({ isCovered, setCovered }), [isCovered]);
  const beginning = useRef<HostInstance>(null);
  return (
    <LinearGradient
      colors={bgGradientColors}
      {...(isDiagonal && cornerToCorner)}
      style={sharedStyles.container}
    >
      <BeginningContext value={beginning}>
        <CoverContext.Provider value={cover}>{topMenu ?? <Header title={title} />}</CoverContext.Provider>
        <View style={styles.page} {...outOfReach(isCovered)}>
          {children}
        </View>
      </BeginningContext>
    </LinearGradient>
  );
}

const Header = ({ title }: { title?: string }) => (
  <TopBar navigation={useNavigation()} title={useTitle() ?? title} />
);

/** The header lies over the screen, so that its menu can cover all of it. */
const styles = StyleSheet.create({ page: { flex: 1, marginTop: HEADER_HEIGHT } });
