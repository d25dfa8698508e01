import { Linking } from "react-native";

export const canOpenLink: typeof import("./index").canOpenLink = (address) =>
  Linking.canOpenURL(address).catch(() => false);
