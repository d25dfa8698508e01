import type { ComponentProps } from "react";
import { PullToRefresh as PullGesture } from "@/platform/pull-to-refresh";
import { useCurrentTheme } from "@/services/context";

interface Props extends Omit<ComponentProps<typeof PullGesture>, "color" | "backgroundColor"> {
  color?: string;
}

/** Goes into a list's `refreshControl`: whoever pulls the list down has it loaded anew. */
export function PullToRefresh(props: Props) {
  const { buttonColors, shapes } = useCurrentTheme().themeStyles;
  return <PullGesture color={buttonColors.icons} backgroundColor={shapes.backgroundColor} {...props} />;
}
