import type { ComponentType, Ref } from "react";
import type { ScrollView, ScrollViewProps } from "react-native";

/** What a list scrolls in: a sheet has its own. */
export type Scroller = ComponentType<ScrollViewProps & { ref?: Ref<ScrollView> }>;
