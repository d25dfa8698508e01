/** A drag that has ended. All heights are those of the sheet above the lower edge. */
interface Release {
  from: number;
  at: number;
  lowest: number;
  /** Where it opens to; some can be pulled higher. */
  open: number;
}

/** Gives the height to which the sheet goes by itself when it is let go. */
export type Settle = (release: Release) => number;

/** A shorter way is no decision. */
const DECISION = 10;

export const stay: Settle = ({ at }) => at;

/** A quarter of the way is enough, up or down. What is pulled higher than open stays there. */
export const byQuarter: Settle = ({ from, at, lowest, open }) => {
  if (at >= open) return at;
  const share = from > lowest ? 0.75 : 0.25;
  return at < lowest + (open - lowest) * share ? lowest : open;
};

/** It goes on to the end of the way on which it was dragged. */
export const byDirection: Settle = ({ from, at, lowest, open }) => {
  if (Math.abs(at - from) <= DECISION) return at;
  return at < from ? lowest : Math.max(at, open);
};
