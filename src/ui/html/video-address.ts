/** The address of the first source that a video's HTML names. */
export const sourceOf = (embed: string) => /<source.*?src="(.*?)"/.exec(embed)?.[1];

/** Escapes what may not stand in an address, and leaves the escapes that it has already. */
export const escaped = (address: string) => encodeURI(address).replace(/%25([0-9a-f]{2})/gi, "%$1");
