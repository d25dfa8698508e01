import { Linking } from "react-native";

const SCHEMES = ["http:", "https:", "tel:", "mailto:"];
/** In milliseconds. The other app takes a moment to open, and a second tap must not open it twice. */
const DOUBLE_TAP = 600;
let last = { address: "", time: 0 };

/**
 * Opens an address in the app for it. Texts from servers hold links too, so only the usual kinds are allowed; a caller
 * that builds an address of another kind names its scheme.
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
