/** A browser's own bars aren't the app's business. */
export const SystemBars = (_look: { isLight: boolean }) => null;
