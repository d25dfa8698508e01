import type { ComponentPropsWithRef } from "react";
import { Text as RNText, StyleSheet } from "react-native";
import type { ThemeStyles } from "@/common";
import { useCurrentTheme } from "@/services/context";
import { useHeading } from "./screen/heading";

type Colour = keyof ThemeStyles["fontColors"];

/** What a text is for decides how it looks. */
const kinds = {
  /** What a page is about. */
  title: { role: "heading", "aria-level": 1, colour: "light" },
  /** The name of a part of a page. */
  heading: { role: "heading", "aria-level": 2, colour: "blueLight" },
  /** The name of something in a list. */
  entry: { colour: "light" },
  body: { colour: "light" },
  /** What stands out among texts. */
  strong: { colour: "light" },
  /** What is said on the side. */
  small: { colour: "light" },
} as const satisfies Record<string, { role?: "heading"; "aria-level"?: number; colour: Colour }>;

export type TextKind = keyof typeof kinds;

/** What takes the place of a colour that is too close to the theme's ground to be read. */
const readable: Record<string, { [colour in Colour]?: Colour }> = {
  day: { yellow: "yellowDark" },
  night: { red: "redSoft" },
};

/** Texts with these roles are read out as soon as they show. Browsers know that by themselves. */
const announced: { [role in string]?: "assertive" | "polite" } = { alert: "assertive", status: "polite" };

interface Props extends ComponentPropsWithRef<typeof RNText> {
  kind?: TextKind;
  /** Of the letters, if not that of the kind. */
  weight?: "thin" | "light" | "semibold" | "bold" | "italic";
  /** One of the theme's; without it that of the kind. */
  colour?: Colour;
}

/**
 * The text component of the whole app. `kind` gives it its size, colour and meaning, so that `style` is left for its place.
 * It doesn't grow with the phone's font size unless `allowFontScaling` is set.
 */
export function Text({ kind, weight, colour, allowFontScaling = false, style, ...props }: Props) {
  const { theme, themeStyles } = useCurrentTheme();
  const { colour: own, ...meaning } = kind ? kinds[kind] : {};
  const named = colour ?? own;
  const shown = named && (readable[theme]?.[named] ?? named);
  const { role = "", "aria-live": live = announced[role] } = props;
  const heading = useHeading(!role && "role" in meaning);
  return (
    <RNText
      allowFontScaling={allowFontScaling}
      style={[
        styles.text,
        kind && styles[kind],
        weight && styles[weight],
        shown && { color: themeStyles.fontColors[shown] },
        style,
      ]}
      // Android's views understand `aria-live`, its texts don't.
      accessibilityLiveRegion={live === "off" ? "none" : live}
      {...(!role && meaning)}
      {...heading}
      {...props}
    />
  );
}

const styles = StyleSheet.create({
  text: { fontFamily: "overpassregular" },
  thin: { fontFamily: "overpassthin" },
  light: { fontFamily: "overpasslight" },
  semibold: { fontFamily: "overpasssemibold" },
  bold: { fontFamily: "overpassbold" },
  italic: { fontFamily: "overpassitalic" },
  // A title gets the focus when its screen opens, and needs no frame then.
  title: { fontFamily: "overpassthin", fontSize: 28, lineHeight: 36, outlineStyle: "none" } as object,
  heading: { fontSize: 20, lineHeight: 26, outlineStyle: "none" } as object,
  entry: { fontSize: 18, lineHeight: 24 },
  body: { fontSize: 16, lineHeight: 22 },
  strong: { fontFamily: "overpasssemibold", fontSize: 16, lineHeight: 22 },
  small: { fontSize: 14, lineHeight: 19 },
});
