import type { ScrollViewProps } from "react-native";

export type ScrollEndProps = Pick<ScrollViewProps, "onScroll" | "onMomentumScrollEnd">;
