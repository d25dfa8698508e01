import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { Pressable } from "../button/pressable";
import { Icon } from "../icon";
import { useHeading } from "../screen/heading";
import { Separator } from "../separator";
import { EDGE } from "../styles";
import { Text } from "../text";

interface Props {
  label: string;
  isGridOpen: boolean;
  onToggle: () => void;
  /** Drawn at the other end of the row. */
  children?: ReactNode;
}

/** The name of the section's current page. Pressing it opens and closes the grid. */
export function SectionTitle({ label, isGridOpen, onToggle, children }: Props) {
  const { buttonColors } = useCurrentTheme().themeStyles;
  return (
    <>
      <Separator />
      <View style={styles.row}>
        <View role="heading" aria-level={2} style={styles.title}>
          <Pressable
            ref={useHeading()?.ref}
            role="button"
            aria-expanded={isGridOpen}
            onPress={onToggle}
            style={styles.menu}
          >
            <Icon
              picture="school/menu"
              style={styles.icon}
              tintColor={isGridOpen ? buttonColors.iconsSafeBlue : buttonColors.iconsSafeWhite}
            />
            <Text kind="entry" style={styles.label}>
              {label}
            </Text>
          </Pressable>
        </View>
        {children}
      </View>
      <Separator />
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    height: 50,
    flexDirection: "row",
    justifyContent: "space-between",
    paddingHorizontal: EDGE,
    gap: 10,
  },
  title: { flexShrink: 1 },
  menu: { flex: 1, minWidth: 44, flexDirection: "row", alignItems: "center", gap: 10 },
  icon: { width: 25, height: 25 },
  label: { flexShrink: 1, lineHeight: 21 },
});
