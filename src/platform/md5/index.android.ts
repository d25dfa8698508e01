/*
 * Hashes a text with the phone's own MD5, as hexadecimal digits.
 */
import { CryptoDigestAlgorithm, digestStringAsync } from "expo-crypto";

export const md5 = (text: string): Promise<string> => digestStringAsync(CryptoDigestAlgorithm.MD5, text);
