import { LinearGradient } from "expo-linear-gradient";
import type { ReactNode } from "react";
import { type Navigation, useCurrentTheme } from "@/services/context";
import { ScreenLayout } from "@/ui/screen";
import { sharedStyles } from "@/ui/styles";
import { TopBar } from "@/ui/top-bar";

interface Props {
  navigation: Navigation;
  title: string;
  children?: ReactNode;
}

/** A page on which developers try out a layout. Nothing in the app leads there. */
export function TrialPage({ navigation, title, children }: Props) {
  return (
    <LinearGradient colors={useCurrentTheme().themeStyles.bgGradientColors} style={sharedStyles.container}>
      <ScreenLayout topMenu={<TopBar navigation={navigation} title={title} />} page={children} />
    </LinearGradient>
  );
}
