import type { ComponentPropsWithRef } from "react";
import { Text as RNText } from "react-native";

/** The app's only text: it doesn't grow with the phone's font size unless asked to. */
export function Text({ allowFontScaling = false, ...props }: ComponentPropsWithRef<typeof RNText>) {
  return <RNText allowFontScaling={allowFontScaling} {...props} />;
}
