import { openAuthSessionAsync } from "expo-web-browser";
import type { RedirectAddress, ShowLoginPage } from "./types";

/** Registered as one of the app's own schemes in app.json. */
export const redirectAddress: RedirectAddress = "morvikpl://auth";

export const showLoginPage: ShowLoginPage = async (url) => {
  const result = await openAuthSessionAsync(url, redirectAddress);
  return result.type === "success" ? result.url : undefined;
};
