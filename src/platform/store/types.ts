export interface StoreCheck {
  updateNeeded: boolean;
  /** The app's page in the store. */
  url: string;
}

export interface Store {
  /** Whether the store has a newer version; fails when it can't be asked. */
  check(): Promise<StoreCheck>;
  /**
   * Lets the store update the app on the spot; fails when it doesn't begin. What the person answers the store is no
   * failure.
   */
  update(): Promise<void>;
}
