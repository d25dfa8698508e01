import { type ReactNode, useEffect, useEffectEvent } from "react";
import { ActivityIndicator, Keyboard, StyleSheet, View } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { catchDoubleTap } from "@/ui/double-tap";
import { outOfReach } from "@/ui/out-of-reach";
import { useScreen } from "@/ui/screen/use-screen";
import { PageShown, usePageShown } from "@/ui/section";

interface Props {
  isCovered?: boolean;
  /** What is below shows through. */
  isClear?: boolean;
  children: ReactNode;
}

/** Covers what lies below it in a page, and stays as it is while another one covers it. */
export function Layer({ isCovered = false, isClear, children }: Props) {
  const { bgGradientColors } = useCurrentTheme().themeStyles;
  const isShown = usePageShown();
  const { isInFront } = useScreen();
  // What was typed into is covered now, unless that is at another screen.
  const closeKeyboard = useEffectEvent(() => isInFront && Keyboard.dismiss());
  useEffect(() => {
    if (isCovered) return void closeKeyboard();
    catchDoubleTap();
    return catchDoubleTap;
  }, [isCovered]);
  return (
    <View
      style={[StyleSheet.absoluteFill, !isClear && { backgroundColor: bgGradientColors[0] }]}
      {...outOfReach(isCovered)}
    >
      <PageShown value={isShown && !isCovered}>{children}</PageShown>
    </View>
  );
}

/** What was chosen is on its way; until then, nothing else can be. */
export const BusyLayer = () => (
  <View style={styles.busy} role="progressbar" aria-busy>
    <ActivityIndicator size={40} color="#ffffff" />
  </View>
);

const styles = StyleSheet.create({
  busy: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "rgba(128, 128, 128, 0.5)",
    zIndex: 3000,
  },
});
