import { useEffect, useState } from "react";

/** A value once it has stayed the same for a moment, as when typing pauses at the end of a word. */
export function useSettled<Value>(value: Value, pause = 500): Value {
  const [settled, setSettled] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(value), pause);
    return () => clearTimeout(timer);
  }, [value, pause]);
  return settled;
}
