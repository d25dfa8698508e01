import { Common } from "@/common";
import { secureStorage } from "@/platform/storage";
import type { AlertRequest } from "./types";

declare module "@/common" {
  interface CommonRecord {
    /** What is stored for the tags that have been looked up: "true" when the user wants no more of them. */
    mustNotShowBalloonCache?: Record<string, string | null>;
  }
}

const stored = (tag: string) => `ALERTS.${tag}` as const;

/** The tag under which the user may silence this message, if it offers that. */
export const tagOf = (request: AlertRequest) =>
  (request.alertDoNotShowAgain && request.alertTag) || undefined;

export const isKnownSilent = (tag: string | undefined) =>
  tag !== undefined && Common.mustNotShowBalloonCache?.[tag] === "true";

export async function isSilent(tag: string): Promise<boolean> {
  if (!(tag in (Common.mustNotShowBalloonCache ?? {}))) remember(tag, await secureStorage.get(stored(tag)));
  return isKnownSilent(tag);
}

export function silence(tag: string) {
  remember(tag, "true");
  secureStorage.set(stored(tag), "true");
}

const remember = (tag: string, value: string | null) => {
  Common.mustNotShowBalloonCache = { ...Common.mustNotShowBalloonCache, [tag]: value };
};

/** Looks up whether the questions about the location are silenced, since they can come at any moment. */
export const preloadBalloonFlags = () =>
  Promise.all(["permissions-location-uni", "service-location-uni"].map(isSilent));
