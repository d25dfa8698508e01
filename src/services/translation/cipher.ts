import { cbc } from "@noble/ciphers/aes.js";
import { bytesToHex, bytesToUtf8, utf8ToBytes } from "@noble/ciphers/utils.js";

import { fromUint8Array, toUint8Array } from "js-base64";
import { settings } from "@/common";
import { randomBytes } from "@/platform/random";

/** The translation server uses only the first 16 characters of the key: 128 bits. */
const key = utf8ToBytes(settings.translationKey).slice(0, 16);

const cipher = (vector: string) => cbc(key, utf8ToBytes(vector));

/** 16 random characters. */
export const newVector = () => bytesToHex(randomBytes(8));

export const encrypt = (text: string, vector: string) =>
  fromUint8Array(cipher(vector).encrypt(utf8ToBytes(text)));

export const decrypt = (content: string, vector: string) =>
  bytesToUtf8(cipher(vector).decrypt(toUint8Array(content)));
