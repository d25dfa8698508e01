import { View, type ViewProps } from "react-native";
import { Common } from "@/common";

/**
 * Keeps its contents out of recordings of the session. Without `collapsable={false}`, Android may leave out this view, and
 * nothing would be hidden.
 */
export const Private = (props: ViewProps) => <View {...props} ref={Common.occludeView} collapsable={false} />;
