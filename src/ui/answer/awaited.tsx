import type { ReactNode } from "react";
import { Busy } from "./busy";
import { NothingCame } from "./nothing-came";

interface Props<Data> {
  answer: { data?: Data; alert?: string; refetch: () => unknown };
  /** Stands there meanwhile, in place of a sign that it is loading. */
  waiting?: ReactNode;
  children: (data: Data) => ReactNode;
}

/** What can't be drawn before an answer is there. */
export function Awaited<Data>({
  answer: { data, alert, refetch },
  waiting = <Busy />,
  children,
}: Props<Data>) {
  if (data !== undefined) return children(data);
  return alert ? <NothingCame text={alert} onRetry={refetch} /> : waiting;
}
