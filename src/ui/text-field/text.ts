import { useLayoutEffect, useRef, useState } from "react";
import type { TextInput } from "react-native";

/** What a form does with a field: it reads the text when it sends, and gives the focus to what needs mending. */
export interface TextFieldHandle {
  value(): string;
  setValue(text: string): void;
  clear(): void;
  focus(): void;
  blur(): void;
  isFocused(): boolean;
  /** What the phone draws. A form with private data keeps it out of recordings of the session. */
  view(): TextInput | null;
}

/**
 * The typed text belongs to the field, so that the form isn't drawn anew for each letter. A value from outside replaces it
 * only when it differs from the one before: whatever else draws the form anew, typed text stays.
 */
export function useFieldText(value: string | null | undefined) {
  const input = useRef<TextInput>(null);
  const [text, setText] = useState(value ?? "");
  const [given, setGiven] = useState(value);
  if (value !== undefined && value !== given) {
    setGiven(value);
    setText(value ?? "");
  }
  // A form may ask for the text before the field is drawn with it.
  const latest = useRef(text);
  useLayoutEffect(() => {
    latest.current = text;
  }, [text]);
  const [{ change, handle }] = useState(() => {
    const change = (next: string) => {
      latest.current = next;
      setText(next);
    };
    const handle: TextFieldHandle = {
      value: () => latest.current,
      setValue: change,
      clear: () => change(""),
      focus: () => input.current?.focus(),
      blur: () => input.current?.blur(),
      isFocused: () => input.current?.isFocused() ?? false,
      view: () => input.current,
    };
    return { change, handle };
  });
  return { input, text, change, handle };
}
