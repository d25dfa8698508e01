import { NavigationBar } from "expo-navigation-bar";
import { StatusBar } from "expo-status-bar";
import { useEffect } from "react";

/** Colours Android's status and navigation bars for the app's theme, instead of the phone's. */
export function SystemBars({ isLight }: { isLight: boolean }) {
  useEffect(() => {
    // The library only passes changes on to Android, and a recreated window has lost the style. So it is set twice.
    NavigationBar.setStyle(isLight ? "light" : "dark");
    NavigationBar.setStyle(isLight ? "dark" : "light");
  }, [isLight]);
  return <StatusBar style={isLight ? "dark" : "light"} />;
}
