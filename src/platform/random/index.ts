/** Random bytes, safe for encryption. */
export const randomBytes = (length: number) => crypto.getRandomValues(new Uint8Array(length));
