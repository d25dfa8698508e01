import type { PictureName } from "@assets/pictures";
import type { ComponentProps } from "react";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { IconButton } from "./icon-button";

interface Props extends Pick<ComponentProps<typeof IconButton>, "ref" | "isOn"> {
  icon: PictureName;
  /** What the button does. */
  label: string;
  onPress?: () => void;
  /** Ignores presses, but still shows faintly. */
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A small round button that stands on a picture. */
export function RoundButton({ icon, onPress, disabled, style, ...props }: Props) {
  const { shapes } = useCurrentTheme().themeStyles;
  return (
    <IconButton
      {...props}
      icon={icon}
      size={15}
      tintColor={shapes.exitCrossColor ?? shapes.backgroundColor}
      onPress={onPress}
      disabled={disabled}
      hitSlop={4}
      style={[styles.circle, { backgroundColor: shapes.exitCircleColor }, disabled && styles.disabled, style]}
    />
  );
}

/** Closes a page without a header, from its upper right corner. */
export function CloseButton({ ref, onPress, style }: Pick<Props, "ref" | "onPress" | "style">) {
  const { t } = useLang("common");
  return (
    <RoundButton
      ref={ref}
      icon="common/close"
      label={t.text("acc_close")}
      onPress={onPress}
      style={[styles.corner, style]}
    />
  );
}

const styles = StyleSheet.create({
  circle: { width: 40, height: 40, borderRadius: 20 },
  disabled: { opacity: 0.25 },
  corner: { position: "absolute", top: 12, right: 15 },
});
