import type { PictureName } from "@assets/pictures";
import type { ComponentProps } from "react";
import { StyleSheet } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { Spinner } from "../answer/busy";
import { Icon } from "../icon";
import { Pressable } from "./pressable";

interface Props extends Omit<ComponentProps<typeof Pressable>, "children" | "aria-label"> {
  icon: PictureName;
  /** What the button does. */
  label: string;
  /** The icon's size; the button around it is always large enough for a thumb. */
  size?: number;
  tintColor?: string;
  /** Shows a spinner in place of the icon, and ignores presses. */
  isBusy?: boolean;
}

/** A button that is only an icon. */
export function IconButton({ icon, label, size = 24, tintColor, isBusy, disabled, style, ...props }: Props) {
  const { buttonColors } = useCurrentTheme().themeStyles;
  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-busy={isBusy}
      disabled={Boolean(isBusy || disabled)}
      android_ripple={ripple}
      style={[styles.target, style]}
      {...props}
    >
      {isBusy ? (
        <Spinner size="small" />
      ) : (
        <Icon
          picture={icon}
          style={{ width: size, height: size }}
          tintColor={tintColor ?? (disabled ? buttonColors.disabledGray : buttonColors.icons)}
        />
      )}
    </Pressable>
  );
}

/** A circle within the target. */
const ripple = { radius: 22 };

const styles = StyleSheet.create({
  target: { width: 44, height: 44, borderRadius: 22, alignItems: "center", justifyContent: "center" },
});
