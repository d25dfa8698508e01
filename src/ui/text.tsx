import type { ComponentPropsWithRef } from "react";
import { Text as RNText, StyleSheet } from "react-native";

/** The app's only text: it doesn't grow with the phone's font size unless asked to. */
export function Text({ allowFontScaling = false, style, ...props }: ComponentPropsWithRef<typeof RNText>) {
  return <RNText allowFontScaling={allowFontScaling} style={[styles.text, style]} {...props} />;
}

const styles = StyleSheet.create({ text: { fontFamily: "overpassregular" } });
