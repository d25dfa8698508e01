import { settings } from "@/common";

/** Editors write some addresses as they stand on the city's site, without its name; old embed codes leave out https. */
export function completed(address: string): string {
  if (/^[a-z][a-z\d+.-]*:/i.test(address)) return address;
  if (address.startsWith("//")) return `https:${address}`;
  return `${new URL(settings.web).origin}/${address.replace(/^\//, "")}`;
}

/** The address of the first source that a video's HTML names. */
export const sourceOf = (embed: string) => /<source.*?src="(.*?)"/.exec(embed)?.[1];

/** Escapes what isn't allowed in an address. What is escaped already stays as it is. */
export const escaped = (address: string) => encodeURI(address).replace(/%25([0-9a-f]{2})/gi, "%$1");
