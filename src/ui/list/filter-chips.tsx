import { ScrollView, StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { Pressable } from "../button/pressable";
import { Icon } from "../icon";
import { Separator } from "../separator";
import { Text } from "../text";

interface FilterChip {
  key: string;
  text: string;
  onRemove: () => void;
}

interface Props {
  chips: readonly FilterChip[];
  onClear: () => void;
  /** Gets the height of the bar, 0 without one. */
  onHeight?: (height: number) => void;
}

/**
 * What a list is filtered for. Pressing a chip removes one condition, the cross at the end all of them. Chips scroll
 * sideways: on a small phone, a second line of them would push the buttons of a map out of sight.
 */
export function FilterChips({ chips, onClear, onHeight }: Props) {
  const { t } = useLang("common");
  const { fontColors, shapes } = useCurrentTheme().themeStyles;
  const chip = [styles.chip, { backgroundColor: shapes.semitransparentBorder }];
  return (
    <View onLayout={({ nativeEvent }) => onHeight?.(nativeEvent.layout.height)}>
      {chips.length > 0 && (
        <>
          <View style={styles.row}>
            <ScrollView
              horizontal
              showsHorizontalScrollIndicator={false}
              style={styles.scroll}
              contentContainerStyle={styles.chips}
            >
              {chips.map(({ key, text, onRemove }) => (
                <Pressable
                  key={key}
                  role="button"
                  aria-label={text}
                  onPress={onRemove}
                  hitSlop={4}
                  style={chip}
                >
                  <Text kind="small" numberOfLines={1} style={styles.text}>
                    {text}
                  </Text>
                  <Icon picture="common/close" style={styles.cross} tintColor={fontColors.light} />
                </Pressable>
              ))}
            </ScrollView>
            <Pressable
              role="button"
              aria-label={t.text("clear")}
              onPress={onClear}
              hitSlop={4}
              style={[chip, styles.clear]}
            >
              <Text kind="small" style={styles.text}>
                X
              </Text>
            </Pressable>
          </View>
          <Separator />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", paddingRight: 20 },
  scroll: { flexGrow: 0, flexShrink: 1 },
  chips: { gap: 8, paddingLeft: 20, paddingRight: 8, paddingVertical: 8 },
  chip: {
    minHeight: 36,
    maxWidth: 220,
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    paddingHorizontal: 14,
    borderRadius: 18,
  },
  clear: { width: 36, paddingHorizontal: 0, justifyContent: "center" },
  text: { flexShrink: 1 },
  cross: { width: 12, height: 12 },
});
