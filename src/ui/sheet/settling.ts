/** A drag that has ended. All heights are measured from the lower edge. */
interface Release {
  from: number;
  at: number;
  lowest: number;
  /** The height to which it opens. Some sheets can be pulled higher. */
  open: number;
}

/** Returns the height to which a sheet moves by itself when it is let go. */
export type Settle = (release: Release) => number;

/** After a shorter drag the sheet stays where it was let go. */
const DECISION = 10;

export const stay: Settle = ({ at }) => at;

/** A quarter of the way is enough to open or to fold it. A sheet pulled higher than open stays there. */
export const byQuarter: Settle = ({ from, at, lowest, open }) => {
  if (at >= open) return at;
  const share = from > lowest ? 0.75 : 0.25;
  return at < lowest + (open - lowest) * share ? lowest : open;
};

/** It moves on to the end in the direction of the drag. */
export const byDirection: Settle = ({ from, at, lowest, open }) => {
  if (Math.abs(at - from) <= DECISION) return at;
  return at < from ? lowest : Math.max(at, open);
};
