import { settings } from "@/common";

/** Editors write some addresses as they stand on the city's site, without its name; old embed codes leave out https. */
export function completed(address: string): string {
  if (/^[a-z][a-z\d+.-]*:/i.test(address)) return address;
  if (address.startsWith("//")) return `https:${address}`;
  return `${new URL(settings.web).origin}/${address.replace(/^\//, "")}`;
}

/** The first address that a video's HTML names, on the video itself or on one of its sources. */
export const sourceOf = (embed: string) => /<(?:video|source)\s(?:[^>]*?\s)?src="([^"]+)"/.exec(embed)?.[1];

/** Escapes what isn't allowed in an address. What is escaped already stays as it is. */
export const escaped = (address: string) => encodeURI(address).replace(/%25([0-9a-f]{2})/gi, "%$1");
