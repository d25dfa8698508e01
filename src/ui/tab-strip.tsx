import type { PictureName } from "@assets/pictures";
import { useEffect, useRef } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { catchDoubleTap } from "./button/double-tap";
import { Icon } from "./icon";
import { useStillness } from "./motion";
import { Text } from "./text";

interface Props<Key> {
  tabs: readonly { key: Key; title: string; icon?: PictureName }[];
  chosen?: Key;
  onChoose: (key: Key) => void;
}

/** Empty space before the first tab, and also before the chosen one. */
const MARGIN = 10;

/** The tabs of a screen, in a row that scrolls sideways and keeps the chosen one in sight. */
export function TabStrip<Key extends string | number>({ tabs, chosen, onChoose }: Props<Key>) {
  const { fontColors, shapes } = useCurrentTheme().themeStyles;
  const isStill = useStillness();
  const row = useRef<ScrollView>(null);
  const widths = useRef(new Map<Key, number>()).current;
  const position = tabs.findIndex(({ key }) => key === chosen);

  const showChosen = () => {
    if (position < 0 || !tabs.every(({ key }) => widths.has(key))) return;
    const x = tabs.slice(0, position).reduce((sum, { key }) => sum + (widths.get(key) ?? 0), 0);
    row.current?.scrollTo({ x, animated: !isStill });
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another choice moves the row, not each drawing
  useEffect(showChosen, [position]);

  return (
    <View style={[styles.strip, { borderColor: shapes.blueBorderColorSemitransparent }]}>
      <ScrollView
        ref={row}
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        role="tablist"
        contentContainerStyle={styles.tabs}
      >
        {tabs.map(({ key, title, icon }) => {
          const isChosen = key === chosen;
          const color = isChosen ? fontColors.articleCategorySelected : fontColors.articleCategory;
          return (
            <Pressable
              key={key}
              role="tab"
              aria-selected={isChosen}
              onPress={() => {
                onChoose(key);
                // The row moves.
                catchDoubleTap();
              }}
              onLayout={({ nativeEvent }) => {
                widths.set(key, nativeEvent.layout.width);
                showChosen();
              }}
              style={[styles.tab, isChosen && { borderColor: color }]}
            >
              {icon && <Icon picture={icon} style={styles.icon} tintColor={color} />}
              <Text style={[styles.title, { color }]}>{title}</Text>
            </Pressable>
          );
        })}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { borderBottomWidth: 1 },
  tabs: { paddingHorizontal: MARGIN },
  tab: {
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    minHeight: 48,
    paddingHorizontal: 12,
    borderBottomWidth: 2,
    borderColor: "transparent",
  },
  icon: { width: 18, height: 18 },
  title: { fontSize: 16, lineHeight: 21 },
});
