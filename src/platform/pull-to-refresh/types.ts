import type { ReactElement } from "react";
import type { StyleProp, ViewStyle } from "react-native";

/** Goes into a list's `refreshControl`. */
export interface PullToRefreshProps {
  refreshing: boolean;
  onRefresh: () => void;
  /** The turning sign, and the disc under it. */
  color: string;
  backgroundColor: string;
  /** How far below the list's upper edge the sign shows. */
  offset?: number;
  /** The list gives these two. */
  style?: StyleProp<ViewStyle>;
  children?: ReactElement;
}
