import { Linking } from "react-native";

const SCHEMES = ["http:", "https:", "tel:", "mailto:"];
/** Between the two taps of a double one; the other app takes a moment to come. */
const DOUBLE_TAP = 600;
let last = { address: "", time: 0 };

/**
 * Hands an address to the app that opens it. Texts from servers hold links too, so only the usual kinds are opened;
 * a caller that builds an address of another kind itself names it.
 */
export async function openLink(address: string, ownScheme?: string): Promise<boolean> {
  const scheme = /^[a-z][a-z0-9+.-]*:/i.exec(address.trim())?.[0].toLowerCase();
  if (!scheme || !(SCHEMES.includes(scheme) || scheme === ownScheme)) return false;
  if (address === last.address && Date.now() - last.time < DOUBLE_TAP) return true;
  last = { address, time: Date.now() };
  try {
    await Linking.openURL(address.trim());
    return true;
  } catch {
    return false;
  }
}
