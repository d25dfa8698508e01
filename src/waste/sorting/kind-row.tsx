import type { ReactNode } from "react";
import { StyleSheet, View, type ViewProps } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { Pressable } from "@/ui/button/pressable";
import { Icon } from "@/ui/icon";
import { Card } from "@/ui/list/card";
import { Text } from "@/ui/text";
import { getTypeColor, getTypeIcon, type Kind } from "./kinds";
import { Rules } from "./rules";

interface FrameProps {
  typeId: number;
  children: ReactNode;
}

/** A row with the colour and the icon of a kind of waste, which are also on its bin. */
function KindFrame({ typeId, children }: FrameProps) {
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

/** A card about a kind of waste, which can't be pressed. */
export function KindCard({ typeId, children, style }: FrameProps & Pick<ViewProps, "style">) {
  return (
    <Card style={[styles.card, style]}>
      <KindFrame typeId={typeId}>{children}</KindFrame>
    </Card>
  );
}

interface Props extends Pick<ViewProps, "style"> {
  kind: Kind;
  isOpen: boolean;
  onPress: () => void;
  /** Drawn above the name. */
  above?: ReactNode;
}

/** A kind of waste. Pressing it shows what belongs to it. */
export function KindRow({ kind, isOpen, onPress, above, style }: Props) {
  return (
    <Card style={[styles.card, style]}>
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
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { overflow: "hidden" },
  row: { minHeight: 60, flexDirection: "row", alignItems: "center" },
  bar: { alignSelf: "stretch", width: 5 },
  icon: { width: 28, height: 28, marginHorizontal: 16 },
  texts: { flex: 1, paddingVertical: 10, paddingRight: 16 },
});
