/**
 * Hides the app's window from a user who comes back late. The lock is drawn only after the window shows again, and the last
 * screen would be seen until then.
 */
export interface Cover {
  /** Call this when the user leaves the app. The window is covered on a return after so many milliseconds. */
  comesAfter(milliseconds: number, colour: string): void;
  /** Call this when the user is back, and the lock is about to be drawn or isn't needed. */
  remove(): void;
}
