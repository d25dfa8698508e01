import type { PictureName } from "@assets/pictures";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { Pressable } from "@/ui/button/pressable";
import { Icon } from "@/ui/icon";
import { Text } from "@/ui/text";

interface Props {
  label: string;
  /** What is chosen; nothing: "---" stands there. */
  children?: ReactNode;
  icon?: PictureName;
  /** Shows what can't be changed. */
  disabled?: boolean;
  /** Leads to where something is chosen. */
  onPress: () => void;
}

/** What has been chosen elsewhere, under its name. */
export function ChoiceField({ label, children, icon = "common/arrow-down", disabled, onPress }: Props) {
  const { shapes } = useCurrentTheme().themeStyles;
  return (
    <Pressable role="button" disabled={disabled} onPress={onPress} style={styles.field}>
      <Text kind="small">{label}</Text>
      <View
        style={[styles.box, { borderColor: shapes.blueBorderColorSemitransparent }, disabled && styles.faint]}
      >
        <View style={styles.chosen}>{children || <Text kind="body">---</Text>}</View>
        <Icon picture={icon} style={styles.icon} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  field: { gap: 4 },
  box: {
    minHeight: 52,
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 20,
  },
  faint: { opacity: 0.5 },
  chosen: { flex: 1, flexDirection: "row", flexWrap: "wrap", gap: 5 },
  icon: { width: 20, height: 20 },
});
