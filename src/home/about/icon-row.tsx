import { type ImageSourcePropType, StyleSheet, View } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { Pressable } from "@/ui/button/pressable";
import { Icon } from "@/ui/icon";
import { Separator } from "@/ui/separator";
import { Text } from "@/ui/text";

interface Props {
  icon: ImageSourcePropType;
  text: string;
  onPress: () => void;
}

/** A row that opens another page. */
export function IconRow({ icon, text, onPress }: Props) {
  const { buttonColors } = useCurrentTheme().themeStyles;
  return (
    <>
      <Pressable role="button" onPress={onPress} style={styles.row}>
        <View style={[styles.circle, { borderColor: buttonColors.iconsSafeBlue }]}>
          <Icon picture={icon} style={styles.icon} />
        </View>
        <Text kind="entry" style={styles.text}>
          {text}
        </Text>
      </Pressable>
      <Separator />
    </>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 70, flexDirection: "row", alignItems: "center", gap: 15, paddingVertical: 10 },
  circle: {
    width: 40,
    height: 40,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 2,
    borderRadius: 20,
  },
  icon: { width: 20, height: 20 },
  text: { flex: 1 },
});
