import NetInfo, { type NetInfoState } from "@react-native-community/netinfo";
import type { NetworkState } from "./types";

export type { NetworkState };

/** Right after the start Android doesn't know yet. That isn't the same as none: the first request will tell. */
const told = ({ type, isConnected, isInternetReachable }: NetInfoState): NetworkState => ({
  connected: isConnected === true || type === "unknown",
  reachable: isInternetReachable === true,
});

export const networkState = async () => told(await NetInfo.fetch());

export const onNetworkChange = (listener: (state: NetworkState) => void): (() => void) =>
  NetInfo.addEventListener((state) => listener(told(state)));
