import { useState } from "react";
import { type StyleProp, TextInput, type TextInputProps, type TextStyle } from "react-native";

interface Props extends TextInputProps {
  /** Added to `style` while nothing is typed. */
  placeholderStyle?: StyleProp<TextStyle>;
}

/** The phone's own text input, with another look for its placeholder. */
export function PlaceholderTextInput({ value, placeholderStyle, style, onChange, ...input }: Props) {
  const [typed, setTyped] = useState({ value, text: value });
  if (typed.value !== value) setTyped({ value, text: value });
  return (
    <TextInput
      {...input}
      value={value}
      style={[style, !typed.text && placeholderStyle]}
      onChange={(event) => {
        setTyped({ value, text: event.nativeEvent.text });
        onChange?.(event);
      }}
    />
  );
}
