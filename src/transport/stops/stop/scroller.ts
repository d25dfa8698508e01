import type { ComponentType, Ref } from "react";
import type { ScrollView, ScrollViewProps } from "react-native";

/** The component in which a list scrolls: a `ScrollView`, or `SheetScroll` in a sheet. */
export type Scroller = ComponentType<ScrollViewProps & { ref?: Ref<ScrollView> }>;
