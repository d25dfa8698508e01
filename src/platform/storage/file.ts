import { fromUint8Array, toUint8Array } from "js-base64";
import type { StoredFile } from "./types";

export function storedFile(name: string): StoredFile {
  const key = `file:${name}`;
  return {
    async read() {
      const content = localStorage.getItem(key);
      return content === null ? undefined : toUint8Array(content);
    },
    write: async (content) => localStorage.setItem(key, fromUint8Array(content)),
    remove: async () => localStorage.removeItem(key),
  };
}
