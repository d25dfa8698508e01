import { useEffect, useRef } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native";

const REST = 120;

/** Properties for a horizontal list that tell where it has come to rest. A page only tells that it moves. */
export function useScrollEnd(onEnd: (offset: number) => void) {
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(rest.current), []);
  return {
    scrollEventThrottle: 16,
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const { x } = nativeEvent.contentOffset;
      clearTimeout(rest.current);
      rest.current = setTimeout(() => onEnd(x), REST);
    },
  };
}
