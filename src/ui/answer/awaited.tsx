import type { ReactNode } from "react";
import { Busy } from "./busy";
import { NothingCame } from "./nothing-came";

interface Props<Data> {
  answer: { data?: Data; alert?: string; refetch: () => unknown };
  /** Drawn while the answer is on its way, in place of the spinner. */
  waiting?: ReactNode;
  children: (data: Data) => ReactNode;
}

/**
 * Draws its children once an answer is there. Until then it shows a spinner, or after a failure `NothingCame`.
 *
 *     <Awaited answer={useProposal(id)}>{(proposal) => …}</Awaited>
 */
export function Awaited<Data>({
  answer: { data, alert, refetch },
  waiting = <Busy />,
  children,
}: Props<Data>) {
  if (data !== undefined) return children(data);
  return alert ? <NothingCame text={alert} onRetry={refetch} /> : waiting;
}
