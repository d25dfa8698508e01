import { Share } from "react-native";
import { doNotLockNow } from "./stay-unlocked";

/** Offers a page of the city to the person's other apps. */
export async function sharePage(address: string, title?: string) {
  doNotLockNow();
  // Whoever changes their mind has done nothing wrong.
  await Share.share({ message: address, title, url: address }).catch(() => {});
}
