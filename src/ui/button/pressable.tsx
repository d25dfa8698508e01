import { type ComponentPropsWithRef, useRef } from "react";
import {
  type GestureResponderEvent,
  Platform,
  Pressable as RNPressable,
  type StyleProp,
  type ViewStyle,
} from "react-native";
import { useCurrentTheme } from "@/services/context";
import { DOUBLE_TAP, useLastTap } from "./double-tap";

interface Props extends Omit<ComponentPropsWithRef<typeof RNPressable>, "style"> {
  style?: StyleProp<ViewStyle>;
  /** For a button that switches something on or off, and says so only by its name, such as "Słuchaj" and "Pauza". */
  isOn?: boolean;
}

/**
 * The properties that change when a press opens, switches on or begins something. A name isn't one of them: the arrow to the
 * next month is named anew by each press, and may be pressed again at once.
 */
const stateProperties = ["aria-expanded", "aria-pressed", "aria-selected", "aria-busy"] as const;

/**
 * For everything that can be pressed and isn't an `AppButton` or an `IconButton`. Under the finger, Android shows a ripple, and
 * a browser a darker ground. What one tap has opened or begun isn't closed or stopped by the second tap of a double tap.
 */
export function Pressable({ style, onPress, isOn, android_ripple, ...props }: Props) {
  const { semitransparentBorder } = useCurrentTheme().themeStyles.shapes;
  const last = useRef({ at: Number.NEGATIVE_INFINITY, state: "" });
  const tapped = useLastTap();
  const state = [isOn, ...stateProperties.map((name) => (props as Record<string, unknown>)[name])].join();
  const press = (event: GestureResponderEvent) => {
    const { at, state: before } = last.current;
    if (state !== before && Date.now() - at < DOUBLE_TAP) return;
    last.current = { at: Date.now(), state };
    tapped();
    onPress?.(event);
  };
  return (
    <RNPressable
      android_ripple={{ color: semitransparentBorder, foreground: true, ...android_ripple }}
      style={
        Platform.OS === "web"
          ? ({ pressed }) => [style, pressed && { backgroundColor: semitransparentBorder }]
          : style
      }
      onPress={onPress && press}
      {...props}
    />
  );
}
