import { StyleSheet, View } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { Pressable } from "@/ui/button/pressable";
import { Icon } from "@/ui/icon";
import { Text } from "@/ui/text";
import { MARGIN } from "./tile-row";

interface Props {
  text: string;
  /** Opens the screen with all that the section shows a part of. */
  onPress?: () => void;
  hint?: string;
}

export function SectionHeader({ text, onPress, hint }: Props) {
  const { buttonColors, shapes } = useCurrentTheme().themeStyles;
  const title = (
    <View style={styles.title}>
      <Text weight="semibold" role="heading" aria-level={2} colour="header" style={styles.text}>
        {text}
      </Text>
      <View style={[styles.line, { backgroundColor: shapes.subline }]} />
    </View>
  );
  if (!onPress) return <View style={styles.header}>{title}</View>;
  return (
    <Pressable
      role="button"
      aria-label={text}
      accessibilityHint={hint}
      onPress={onPress}
      style={styles.header}
    >
      {title}
      <Icon picture="common/forward" style={styles.more} tintColor={buttonColors.noticeable} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  header: {
    minHeight: 48,
    marginTop: 24,
    marginBottom: 10,
    marginHorizontal: MARGIN,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
  },
  // A long name wraps, and leaves room for the arrow.
  title: { flexShrink: 1 },
  text: { fontSize: 22, lineHeight: 28 },
  line: { width: 60, height: 2, borderRadius: 1, marginTop: 4 },
  more: { width: 20, height: 20 },
});
