import type { ReactElement } from "react";
import type { StyleProp, ViewStyle } from "react-native";

/** For a list's `refreshControl`. */
export interface PullToRefreshProps {
  refreshing: boolean;
  onRefresh: () => void;
  /** The colours of the spinner and of the disc under it. */
  color: string;
  backgroundColor: string;
  /** Set by the list. */
  style?: StyleProp<ViewStyle>;
  children?: ReactElement;
}
