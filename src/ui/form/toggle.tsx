import { Pressable, type PressableProps } from "react-native";
import { useIsResting } from "./resting";

interface Props extends Omit<PressableProps, "role" | "onPress"> {
  role: "switch" | "checkbox" | "radio";
  checked: boolean;
  /** What is chosen or switched. */
  label: string | undefined;
  /** Called without a value: the caller changes `checked`. */
  onPress: (() => void) | undefined;
}

/** A control that is on or off, whatever it looks like: a press, the space key and a screen reader all switch it. */
export function Toggle({ checked, label, onPress, disabled, ...pressable }: Props) {
  // A keyboard or a screen reader may reach it where touches are switched off.
  const isOff = useIsResting() || Boolean(disabled);
  return (
    <Pressable
      {...pressable}
      disabled={isOff}
      aria-checked={checked}
      aria-label={label}
      onPress={() => onPress?.()}
      {...onSpace(isOff ? undefined : onPress)}
    />
  );
}

/** In a browser, React Native lets the space key press only buttons, and the page would scroll. */
const onSpace = (act: Props["onPress"]) =>
  ({
    onKeyDown(event: { key: string; preventDefault(): void }) {
      if (event.key !== " ") return;
      event.preventDefault();
      act?.();
    },
  }) as object;
