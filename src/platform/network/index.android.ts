import NetInfo, { type NetInfoState } from "@react-native-community/netinfo";
import type { NetworkState } from "./types";

export type { NetworkState };

const told = (state: NetInfoState): NetworkState => ({
  connected: state.isConnected === true,
  reachable: state.isInternetReachable === true,
});

export const networkState = async () => told(await NetInfo.fetch());

export const onNetworkChange = (listener: (state: NetworkState) => void): (() => void) =>
  NetInfo.addEventListener((state) => listener(told(state)));
