import { useRef } from "react";
import { type LayoutChangeEvent, ScrollView, StyleSheet } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { marked } from "@/ui/button/marked";
import { Pressable } from "@/ui/button/pressable";
import { EDGE } from "@/ui/styles";
import { Text } from "@/ui/text";

interface Chip {
  key: string;
  text: string;
  /** For screen readers, where the text is too short to be understood. */
  label?: string;
  isChosen: boolean;
  /** It stands for something that is late. */
  isRed?: boolean;
  onPress: () => void;
}

/** Short choices side by side. The row scrolls to the chosen one at first. */
export function Chips({ chips }: { chips: readonly Chip[] }) {
  const { shapes, buttonColors } = useCurrentTheme().themeStyles;
  const row = useRef<ScrollView>(null);
  const first = useRef(chips.find(({ isChosen }) => isChosen)?.key);
  const begin = ({ nativeEvent }: LayoutChangeEvent) => {
    row.current?.scrollTo({ x: nativeEvent.layout.x - EDGE, animated: false });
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
      {chips.map(({ key, text, label, isChosen, isRed, onPress }) => (
        <Pressable
          key={key}
          role="button"
          aria-label={label}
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
  chips: { gap: 8, paddingHorizontal: EDGE, paddingVertical: 4 },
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
