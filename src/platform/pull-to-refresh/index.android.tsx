/*
 * Wraps the native refresh control, which takes its spinner's colours as a list.
 */
import { RefreshControl } from "react-native";
import type { PullToRefreshProps } from "./types";

export function PullToRefresh({ color, backgroundColor, ...list }: PullToRefreshProps) {
  return <RefreshControl {...list} colors={[color]} progressBackgroundColor={backgroundColor} />;
}
