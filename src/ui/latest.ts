import { useLayoutEffect, useRef } from "react";

/** The value as it was last drawn, for functions that are called later but made only once. */
export function useLatest<Value>(value: Value): { readonly current: Value } {
  const latest = useRef(value);
  useLayoutEffect(() => {
    latest.current = value;
  });
  return latest;
}
