import type { PictureName } from "@assets/pictures";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { Pressable } from "@/ui/button/pressable";
import { Icon } from "@/ui/icon";
import { Text } from "@/ui/text";

interface Props {
  label: string;
  /** The chosen value; without one, "---" is shown. */
  children?: ReactNode;
  icon?: PictureName;
  /** The value can't be changed. */
  disabled?: boolean;
  /** Opens the choice. */
  onPress: () => void;
}

/** A field whose value is chosen on another page. */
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
