import { useEffect, useRef } from "react";
import type { ScrollEndProps } from "./types";

const REST = 120;

/** Properties for a horizontal list that tell where it has come to rest. A page only tells that it moves. */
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
