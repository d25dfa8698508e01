import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native";

/** Properties for a horizontal list that tell where it has come to rest. */
export const useScrollEnd = (onEnd: (offset: number) => void) => ({
  onMomentumScrollEnd: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    onEnd(nativeEvent.contentOffset.x),
});
