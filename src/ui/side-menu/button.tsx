import { LinearGradient } from "expo-linear-gradient";
import { useLayoutEffect, useMemo } from "react";
import { Animated, Pressable, StyleSheet, useWindowDimensions, View } from "react-native";
import { Common } from "@/common";
import { type Navigation, useCurrentTheme, useLang } from "@/services/context";
import { useCover } from "../screen/cover";
import { MenuIcon } from "./icon";
import { useOpening } from "./opening";
import { SideMenuPanel } from "./panel";

/** The button at the right end of the top bar, and the menu that grows out of it over the whole screen. */
export function SideMenuButton({ navigation }: { navigation: Navigation | undefined }) {
  const { t } = useLang("common");
  const menu = useOpening(navigation);
  const { isShown, isOpen, progress } = menu;
  const { setCovered } = useCover();
  // Before anything is drawn: a screen reader must not find the menu and what it covers side by side.
  useLayoutEffect(() => setCovered(isShown), [isShown, setCovered]);
  // The menu is large. Covering the screen draws this button anew, which doesn't concern the menu.
  // biome-ignore lint/correctness/useExhaustiveDependencies: only `isOpen` changes what `menu` does
  const panel = useMemo(
    () =>
      isShown && (
        <SideMenuPanel navigation={navigation} hideMenu={menu.hideMenu} hideMenuHard={menu.hideMenuHard} />
      ),
    [navigation, isShown, isOpen],
  );
  const opacity = progress.interpolate({ inputRange: [0, 0.5, 1], outputRange: [0, 0, 1] });
  return (
    <>
      <Pressable
        role="button"
        aria-label={t.text("acc_menu")}
        aria-expanded={isOpen}
        style={({ pressed }) => [styles.button, pressed && styles.pressed]}
        onPress={menu.toggleMenu}
      >
        <MenuIcon open={isOpen} />
      </Pressable>
      {isShown && (
        <>
          <Circle progress={progress} />
          <Animated.View style={[styles.panel, { opacity }]}>{panel}</Animated.View>
        </>
      )}
    </>
  );
}

/** Grows from the corner until it covers the screen. */
function Circle({ progress }: { progress: Animated.Value }) {
  const { bgGradientColors } = useCurrentTheme().themeStyles;
  const window = useWindowDimensions();
  const size = Math.round((1.6 * Math.max(window.width, window.height)) / Common.scale);
  const from = (start: number) => progress.interpolate({ inputRange: [0, 1], outputRange: [start, 0] });
  const growing = {
    transform: [{ translateX: from(size / 4) }, { translateY: from(-size / 4) }, { scale: progress }],
  };
  const place = {
    width: size,
    height: size,
    borderRadius: size / 2,
    right: 15 - size / 4,
    top: -5 - size / 4,
  };
  return (
    <View style={styles.screen}>
      <Animated.View style={[styles.circle, place, growing]}>
        <LinearGradient colors={bgGradientColors} style={styles.filled} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  button: {
    position: "absolute",
    top: 2,
    right: 20,
    width: 52,
    height: 51,
    alignItems: "flex-end",
    borderRadius: 26,
    zIndex: 9902,
  },
  pressed: { opacity: 0.6 },
  // The circle is larger, and would reach into what lies over the screen.
  screen: { ...StyleSheet.absoluteFill, overflow: "hidden", zIndex: 9900 },
  circle: { position: "absolute", overflow: "hidden" },
  filled: { flex: 1 },
  panel: { ...StyleSheet.absoluteFill, zIndex: 9901 },
});
