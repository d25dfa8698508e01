import { type ComponentProps, useState } from "react";
import { PullToRefresh as PullGesture } from "@/platform/pull-to-refresh";
import { alertTextOf } from "@/services/answers";
import { useCurrentTheme, useLang } from "@/services/context";
import { useScreen } from "../screen/use-screen";

type GestureProps = ComponentProps<typeof PullGesture>;

interface Props extends Pick<GestureProps, "style" | "children"> {
  /**
   * What the list shows, such as an answer of `useAnswer`. If it can't be loaded anew, a message says so, since `data` looks
   * as if it were up to date. Without `data`, the list itself says what is missing.
   */
  answer: { data?: unknown; refetch: () => unknown };
  /** It is being loaded anew, even if nobody has pulled. Only for lists that say by themselves what failed. */
  isLoading?: boolean;
  color?: string;
}

/** For the `refreshControl` of a list: pulling the list down loads it anew. */
export function PullToRefresh({ answer, isLoading = false, color, ...list }: Props) {
  const { t } = useLang();
  const { setAlert } = useScreen();
  const { buttonColors, shapes } = useCurrentTheme().themeStyles;
  const [isPulled, setPulled] = useState(false);
  const load = async () => {
    setPulled(true);
    const { error } = ((await answer.refetch()) ?? {}) as { error?: Error | null };
    setPulled(false);
    if (error && answer.data !== undefined) setAlert({ alert: alertTextOf(t, error) });
  };
  return (
    <PullGesture
      {...list}
      refreshing={isPulled || isLoading}
      onRefresh={load}
      color={color ?? buttonColors.icons}
      backgroundColor={shapes.backgroundColor}
    />
  );
}
