import { md5 as digest } from "@noble/hashes/legacy.js";
import { bytesToHex, utf8ToBytes } from "@noble/hashes/utils.js";

/** Browsers have no function for it, phones do. */
export const md5 = async (text: string) => bytesToHex(digest(utf8ToBytes(text)));
