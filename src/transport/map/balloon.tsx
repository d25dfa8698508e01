import { type ReactNode, useEffect, useRef } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { focusableText } from "@/platform/focus";
import { useCurrentTheme, useLang } from "@/services/context";
import { catchDoubleTap } from "@/ui/button/double-tap";
import { IconButton } from "@/ui/button/icon-button";
import { useOpened } from "@/ui/pages";
import { FocusOn } from "@/ui/screen/focus";

interface Props {
  /** The title, beside the button that closes the balloon. */
  head: ReactNode;
  /** The content; a line separates the parts. */
  parts: ReactNode[];
  button: ReactNode;
}

/** A card over the map, about the stop or vehicle that was tapped. */
export function Balloon({ head, parts, button }: Props) {
  const { shapes } = useCurrentTheme().themeStyles;
  const { t } = useLang("common");
  const { back } = useOpened();
  const heading = useRef<View>(null);
  useEffect(catchDoubleTap, []);
  const line = { borderColor: shapes.semitransparentBorder };
  return (
    <View style={styles.layer}>
      <View
        style={[
          styles.card,
          {
            width: Common.scaleWidth - 44,
            backgroundColor: shapes.backgroundColor,
            borderColor: shapes.blueBorderColorSemitransparent,
          },
        ]}
      >
        <View style={[styles.part, styles.head, line]}>
          <View ref={heading} {...focusableText()} accessible role="heading" style={styles.about}>
            {head}
          </View>
          <IconButton icon="common/close" label={t.text("acc_close")} onPress={back} />
        </View>
        {/* On a low screen only the parts scroll; the head and the button stay in sight. */}
        <ScrollView style={styles.parts}>
          {parts.filter(Boolean).map((part, i) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: they never change places
            <View key={i} style={[styles.part, line]}>
              {part}
            </View>
          ))}
        </ScrollView>
        <View style={styles.button}>{button}</View>
        <FocusOn target={heading} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center" },
  card: { maxHeight: "100%", borderRadius: 10, borderWidth: 1, boxShadow: "0 4px 14px rgba(0, 0, 0, 0.5)" },
  parts: { flexGrow: 0 },
  part: { paddingHorizontal: 14, paddingVertical: 10, borderBottomWidth: 1 },
  head: { flexDirection: "row", alignItems: "center", paddingVertical: 4, paddingRight: 2 },
  // The balloon gets the focus by itself, so it needs no outline.
  about: {
    flex: 1,
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    gap: 8,
    outlineStyle: "none",
  } as object,
  button: { padding: 14 },
});
