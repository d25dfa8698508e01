import { View, type ViewProps } from "react-native";
import { Common } from "@/common";

/**
 * Keeps its contents out of the recording of the session. Unless told to, Android makes no view for what only arranges
 * others, and the recording would find nothing to leave out.
 */
export const Private = (props: ViewProps) => <View {...props} ref={Common.occludeView} collapsable={false} />;
