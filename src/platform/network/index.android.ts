import NetInfo, { type NetInfoState } from "@react-native-community/netinfo";
import type { NetworkState } from "./types";

export type { NetworkState };

/** Right after the start Android doesn't know the state yet. That counts as connected: the first request will show. */
const stateOf = ({ type, isConnected, isInternetReachable }: NetInfoState): NetworkState => ({
  connected: isConnected === true || type === "unknown",
  reachable: isInternetReachable === true,
});

export const networkState = async () => stateOf(await NetInfo.fetch());

export const onNetworkChange = (listener: (state: NetworkState) => void): (() => void) =>
  NetInfo.addEventListener((state) => listener(stateOf(state)));
