export interface NetworkState {
  /** The phone is connected to some network. */
  connected: boolean;
  /** The internet can be reached; also false while the phone doesn't know yet. */
  reachable: boolean;
}
