import { Pressable, type PressableProps } from "react-native";
import { useIsResting } from "./resting";

interface Props extends Omit<PressableProps, "role" | "onPress"> {
  role: "switch" | "checkbox" | "radio";
  checked: boolean;
  /** What is chosen or switched. */
  label: string | undefined;
  /** Gets no value: the owner flips its own state and draws the control again. */
  onPress: (() => void) | undefined;
}

/** What can be on or off: a press, the space key and a screen reader all flip it. */
export function Toggle({ checked, label, onPress, disabled, ...pressable }: Props) {
  // Keyboards and screen readers reach what no finger does.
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

/** In a browser the toolkit flips nothing but buttons with the space key, and the page would scroll. */
const onSpace = (act: Props["onPress"]) =>
  ({
    onKeyDown(event: { key: string; preventDefault(): void }) {
      if (event.key !== " ") return;
      event.preventDefault();
      act?.();
    },
  }) as object;
