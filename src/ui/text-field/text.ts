import { useSyncExternalStore } from "react";

/** A text that belongs to a form. While it is typed, only its field is drawn anew, not the form. */
export interface FormText {
  get: () => string;
  set: (text: string) => void;
  subscribe: (onChange: () => void) => () => void;
}

const never = () => () => {};

/** What a field shows: its form's text, or the one that its page gives. */
export function useFieldText(value: string | FormText) {
  const isGiven = typeof value === "string";
  return useSyncExternalStore(isGiven ? never : value.subscribe, () => (isGiven ? value : value.get()));
}
