import type { ReactNode } from "react";
import { type ImageSourcePropType, Platform, StyleSheet, View } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { Spinner } from "../answer/busy";
import { Pressable } from "../button/pressable";
import { Icon } from "../icon";
import { Text } from "../text";

interface Props {
  icon: ImageSourcePropType;
  name: string;
  /** The second line. */
  value?: string;
  isProcessing?: boolean;
  /** The row opens a page. */
  hasArrow?: boolean;
  onPress: () => void;
  /** Shown after the row. */
  children?: ReactNode;
}

let touchedAt = Number.NEGATIVE_INFINITY;
const noteTouch = () => {
  touchedAt = Date.now();
  return false;
};

/**
 * Whether a field that got the focus at `since` lost it because one of these rows is being tapped, and acts next. On a phone,
 * the row acts first.
 */
export const isLeftForRow = (since: number) =>
  Platform.OS === "web" && touchedAt > since && Date.now() - touchedAt < 1000;

/** A row that offers one way to set a place. */
export function OptionRow({ icon, name, value, isProcessing, hasArrow, onPress, children }: Props) {
  const { shapes, fontColors } = useCurrentTheme().themeStyles;
  return (
    <View
      onStartShouldSetResponderCapture={noteTouch}
      style={[styles.row, { borderColor: shapes.semitransparentBorder }]}
    >
      <Pressable
        role="button"
        aria-label={[name, value].filter(Boolean).join(", ")}
        aria-busy={isProcessing}
        onPress={() => {
          noteTouch();
          onPress();
        }}
        style={styles.touch}
      >
        <View style={[styles.disc, { backgroundColor: shapes.semitransparentBorder }]}>
          {isProcessing ? <Spinner size="small" /> : <Icon picture={icon} style={styles.icon} />}
        </View>
        <View style={styles.words}>
          <Text kind="body">{name}</Text>
          {value && (
            <Text kind="small" colour="gray">
              {value}
            </Text>
          )}
        </View>
        {hasArrow && <Icon picture="common/arrow-right" style={styles.arrow} tintColor={fontColors.gray} />}
      </Pressable>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", paddingRight: 8, borderBottomWidth: 1 },
  touch: {
    flex: 1,
    minHeight: 68,
    flexDirection: "row",
    alignItems: "center",
    gap: 14,
    paddingLeft: 20,
    paddingVertical: 8,
  },
  disc: { width: 42, height: 42, borderRadius: 21, alignItems: "center", justifyContent: "center" },
  icon: { width: 22, height: 22 },
  arrow: { width: 20, height: 20 },
  words: { flex: 1, gap: 2, paddingRight: 12 },
});
