import { NavigationBar } from "expo-navigation-bar";
import { StatusBar } from "expo-status-bar";
import { useEffect } from "react";

/** Android's strips above and below the app, which would follow the phone's look. */
export function SystemBars({ isLight }: { isLight: boolean }) {
  useEffect(() => {
    // The library tells Android only of changes, and a window that was made anew knows of none.
    NavigationBar.setStyle(isLight ? "light" : "dark");
    NavigationBar.setStyle(isLight ? "dark" : "light");
  }, [isLight]);
  return <StatusBar style={isLight ? "dark" : "light"} />;
}
