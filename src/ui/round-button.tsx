import { type PictureName, pictures } from "@assets/pictures";
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { CachedSvgImage } from "./icon";

interface Props {
  icon: PictureName;
  /** What the button does. */
  label: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A small round button that stands on a picture. */
export function RoundButton({ icon, label, onPress, style }: Props) {
  const { shapes } = useCurrentTheme().themeStyles;
  return (
    <Pressable
      role="button"
      aria-label={label}
      onPress={onPress}
      hitSlop={4}
      style={({ pressed }) => [
        styles.circle,
        { backgroundColor: shapes.exitCircleColor },
        pressed && styles.pressed,
        style,
      ]}
    >
      <CachedSvgImage
        pngSource={pictures[icon]}
        style={styles.icon}
        tintColor={shapes.exitCrossColor ?? shapes.backgroundColor}
      />
    </Pressable>
  );
}

/** The way out of a page without a header, in its upper right corner. */
export function CloseButton({ onPress, style }: Pick<Props, "onPress" | "style">) {
  const { t } = useLang("common");
  return (
    <RoundButton
      icon="common/close"
      label={t.text("acc_close")}
      onPress={onPress}
      style={[styles.corner, style]}
    />
  );
}

const styles = StyleSheet.create({
  circle: { width: 40, height: 40, alignItems: "center", justifyContent: "center", borderRadius: 20 },
  icon: { width: 15, height: 15 },
  pressed: { opacity: 0.7 },
  corner: { position: "absolute", top: 12, right: 15 },
});
