import type { ScrollEndProps } from "./types";

/** Properties of a horizontal list. `onEnd` gets the position at which it stops. */
export const useScrollEnd = (onEnd: (offset: number) => void): ScrollEndProps => ({
  onMomentumScrollEnd: ({ nativeEvent }) => onEnd(nativeEvent.contentOffset.x),
});
