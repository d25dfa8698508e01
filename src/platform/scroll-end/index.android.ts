import type { ScrollEndProps } from "./types";

/** Properties for a horizontal list that tell where it has come to rest. */
export const useScrollEnd = (onEnd: (offset: number) => void): ScrollEndProps => ({
  onMomentumScrollEnd: ({ nativeEvent }) => onEnd(nativeEvent.contentOffset.x),
});
