import { Suspense, useMemo } from "react";
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { useFontSize } from "@/services/display";
import { useLatest } from "../latest";
import { partsOf } from "../screen/parts-of";
import { Text } from "../text";
import { HostContext, type HtmlHost } from "./host";

interface Props extends HtmlHost {
  html?: string | null;
  /** The look of the text and of the box around it. */
  style?: StyleProp<ViewStyle & Pick<TextStyle, "fontFamily" | "fontSize" | "color" | "textAlign">>;
}

/** The library for markup is large, and no first screen needs it. */
const Markup = partsOf(() => import("./markup"))("Markup");

/** Shows HTML from a server in the app's look. Nothing in it runs, and nothing leaves the app unasked. */
export function HtmlRenderer({ html, style, ...host }: Props) {
  const latest = useLatest(host);
  const { fontColors } = useCurrentTheme().themeStyles;
  const { fontFamily, fontSize, color, textAlign, ...box } = StyleSheet.flatten(style) ?? {};
  const chosenSize = useFontSize();
  const size = fontSize ?? chosenSize;
  const textColor = (color as string) ?? fontColors.light;
  const base = useMemo(
    () => ({
      color: textColor,
      fontFamily: fontFamily ?? "overpasslight",
      fontSize: size,
      lineHeight: 1.3 * size,
      textAlign,
    }),
    [textColor, fontFamily, size, textAlign],
  );
  return (
    <HostContext.Provider value={latest}>
      <View style={box}>
        {!!html &&
          (isMarkup(html) ? (
            <Suspense>
              <Markup html={html} base={base} />
            </Suspense>
          ) : (
            <Text style={base}>{html.replace(/[ \t\r\n]+/g, " ").trim()}</Text>
          ))}
      </View>
    </HostContext.Provider>
  );
}

/** Most titles and questions are plain text, which draws much faster in a list. */
const isMarkup = (html: string) => /[<&]/.test(html);
