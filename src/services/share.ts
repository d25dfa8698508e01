import { Share } from "react-native";
import { doNotLockNow } from "./stay-unlocked";

/** Shares the address of a page with another app. */
export async function sharePage(address: string, title?: string) {
  doNotLockNow();
  // Cancelling counts as an error, but needs no message.
  await Share.share({ message: address, title, url: address }).catch(() => {});
}
