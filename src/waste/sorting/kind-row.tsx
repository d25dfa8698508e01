import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { Icon } from "@/ui/icon";
import { Pressable } from "@/ui/pressable";
import { Text } from "@/ui/text";
import { getTypeColor, getTypeIcon, type Kind } from "./kinds";
import { Rules } from "./rules";

/** A row with the colour and the sign of a kind of waste, by which people know its bin. */
function KindFrame({ typeId, children }: { typeId: number; children: ReactNode }) {
  const { themeStyles } = useCurrentTheme();
  return (
    <View style={styles.row}>
      <View style={[styles.bar, { backgroundColor: getTypeColor(typeId, themeStyles) }]} />
      <Icon
        picture={getTypeIcon(typeId)}
        style={styles.icon}
        tintColor={themeStyles.buttonColors.iconsSafeWhite}
      />
      <View style={styles.texts}>{children}</View>
    </View>
  );
}

/** The same as something that is only looked at. */
export function KindCard({ typeId, children }: { typeId: number; children: ReactNode }) {
  const { shapes } = useCurrentTheme().themeStyles;
  return (
    <View style={[styles.card, { backgroundColor: shapes.semitransparentBorder }]}>
      <KindFrame typeId={typeId}>{children}</KindFrame>
    </View>
  );
}

interface Props {
  kind: Kind;
  isOpen: boolean;
  onPress: () => void;
  /** Stands above the name. */
  above?: ReactNode;
}

/** A kind of waste, which opens to say what belongs to it. */
export function KindRow({ kind, isOpen, onPress, above }: Props) {
  const { shapes } = useCurrentTheme().themeStyles;
  return (
    <View style={[styles.card, { backgroundColor: shapes.semitransparentBorder }]}>
      <Pressable role="button" aria-expanded={isOpen} onPress={onPress}>
        <KindFrame typeId={kind.id}>
          {above}
          <Text kind="strong">{kind.name}</Text>
        </KindFrame>
      </Pressable>
      {isOpen && (
        <Pressable onPress={onPress} focusable={false} accessible={false}>
          <Rules kind={kind} />
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 10, overflow: "hidden" },
  row: { minHeight: 60, flexDirection: "row", alignItems: "center" },
  bar: { alignSelf: "stretch", width: 5 },
  icon: { width: 28, height: 28, marginHorizontal: 16 },
  texts: { flex: 1, paddingVertical: 10, paddingRight: 16 },
});
