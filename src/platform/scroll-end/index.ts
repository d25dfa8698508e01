import { useEffect, useRef } from "react";
import type { ScrollEndProps } from "./types";

const REST = 120;

/**
 * Properties of a horizontal list. `onEnd` gets the position at which it stops. A browser doesn't report the end, only
 * each move.
 */
export function useScrollEnd(onEnd: (offset: number) => void): ScrollEndProps {
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(rest.current), []);
  return {
    onScroll({ nativeEvent }) {
      const { x } = nativeEvent.contentOffset;
      clearTimeout(rest.current);
      rest.current = setTimeout(() => onEnd(x), REST);
    },
  };
}
