export interface StoreCheck {
  updateNeeded: boolean;
  /** The app's page in the store. */
  url: string;
}

export interface Store {
  /** Whether the store has a newer version; throws if the store can't be reached. */
  check(): Promise<StoreCheck>;
  /** Starts an update within the app; throws if that isn't possible. It isn't an error if the user declines. */
  update(): Promise<void>;
}
