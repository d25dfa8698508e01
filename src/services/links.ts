import { Linking } from "react-native";

const SCHEMES = ["http:", "https:", "tel:", "mailto:"];

/**
 * Hands an address to the app that opens it. Texts from servers hold links too, so only the usual kinds are opened;
 * a caller that builds an address of another kind itself names it.
 */
export async function openLink(address: string, ownScheme?: string): Promise<boolean> {
  const scheme = /^[a-z][a-z0-9+.-]*:/i.exec(address.trim())?.[0].toLowerCase();
  if (!scheme || !(SCHEMES.includes(scheme) || scheme === ownScheme)) return false;
  try {
    await Linking.openURL(address.trim());
    return true;
  } catch {
    return false;
  }
}
