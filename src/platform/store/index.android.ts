import { applicationId } from "expo-application";
import { checkForUpdate, startUpdate } from "expo-in-app-updates";
import type { Store } from "./types";

export type { StoreCheck } from "./types";

export const store: Store = {
  check: async () => ({
    updateNeeded: (await checkForUpdate()).updateAvailable,
    url: `https://play.google.com/store/apps/details?id=${applicationId}`,
  }),
  async update() {
    if (!(await startUpdate(true))) throw new Error("The store can't update the app on the spot");
  },
};
