/*
 * Asks Android whether an app can open the address, and takes a failed question for a no.
 */
import { Linking } from "react-native";

export const canOpenLink = (address: string): Promise<boolean> =>
  Linking.canOpenURL(address).catch(() => false);
