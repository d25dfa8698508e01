import type { ComponentProps } from "react";
import { PullToRefresh as PullGesture } from "@/platform/pull-to-refresh";
import { useCurrentTheme } from "@/services/context";

interface Props extends Omit<ComponentProps<typeof PullGesture>, "color" | "backgroundColor"> {
  color?: string;
}

/** For the `refreshControl` of a list: pulling the list down loads it anew. */
export function PullToRefresh(props: Props) {
  const { buttonColors, shapes } = useCurrentTheme().themeStyles;
  return <PullGesture color={buttonColors.icons} backgroundColor={shapes.backgroundColor} {...props} />;
}
