export interface NetworkState {
  /** The phone is connected to some network. */
  connected: boolean;
  /** The internet answers; false too while the phone doesn't know yet. */
  reachable: boolean;
}
