export interface StoreCheck {
  updateNeeded: boolean;
  /** The app's page in the store. */
  url: string;
}
