/** A browser has no such bars. */
export const SystemBars = (_look: { isLight: boolean }) => null;
