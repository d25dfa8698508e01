import { useRef } from "react";
import { type LayoutChangeEvent, ScrollView, StyleSheet } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { marked } from "@/ui/button/marked";
import { Pressable } from "@/ui/button/pressable";
import { Text } from "@/ui/text";

interface Chip {
  key: string;
  text: string;
  isChosen: boolean;
  /** It stands for something that is late. */
  isRed?: boolean;
  onPress: () => void;
}

const MARGIN = 14;

/** Short choices side by side. The row scrolls to the chosen one at first. */
export function Chips({ chips }: { chips: readonly Chip[] }) {
  const { shapes, buttonColors } = useCurrentTheme().themeStyles;
  const row = useRef<ScrollView>(null);
  const first = useRef(chips.find(({ isChosen }) => isChosen)?.key);
  const begin = ({ nativeEvent }: LayoutChangeEvent) => {
    row.current?.scrollTo({ x: nativeEvent.layout.x - MARGIN, animated: false });
    // Scrolls only once; after that the row stays where the user moves it.
    first.current = undefined;
  };
  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.chips}
    >
      {chips.map(({ key, text, isChosen, isRed, onPress }) => (
        <Pressable
          key={key}
          role="button"
          {...marked("aria-pressed", isChosen)}
          onPress={onPress}
          onLayout={(event) => key === first.current && begin(event)}
          hitSlop={4}
          style={[
            styles.chip,
            { borderColor: shapes.blueBorderColorSemitransparent },
            isChosen && { borderColor: buttonColors.icons },
            // Red text is hard to read on grey.
            isChosen && !isRed && { backgroundColor: shapes.lightSemitransparentBorder },
          ]}
        >
          <Text kind="body" colour={isRed ? "red" : undefined}>
            {text}
          </Text>
        </Pressable>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 1 },
  chips: { gap: 8, paddingHorizontal: MARGIN, paddingVertical: 4 },
  chip: {
    minWidth: 50,
    minHeight: 38,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
  },
});
