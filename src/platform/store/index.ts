import { phone } from "../phone";
import type { Store } from "./types";

export type { StoreCheck } from "./types";

const asked = async () => {
  if (!phone.store) throw new Error("The store doesn't answer");
  return phone.store;
};

export const store: Store = {
  check: asked,
  update: async () => (await asked()).update?.(),
};
