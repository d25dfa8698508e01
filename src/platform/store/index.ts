import { phone } from "../phone";
import type { StoreCheck } from "./types";

export type { StoreCheck };

/** Whether the app store has a newer version; fails when the store can't be asked. */
export async function checkStore(): Promise<StoreCheck> {
  if (!phone.store) throw new Error("The store doesn't answer");
  return phone.store;
}
