import { api } from "../api";
import type { RequestOptions } from "../http";
import { readReply, record, text } from "../replies";

const SHORTEST_RESULT = 6;

const translation = record({}, { result: text });

/**
 * Translates a text, encrypted on the way there and back. Gives nothing when there is no translation, and throws when
 * the server can't be reached.
 */
export async function translateEncrypted(
  targetLang: string,
  text: string,
  mode?: number,
  sourceLang?: string,
  options?: RequestOptions,
): Promise<string | undefined> {
  // Loaded only when needed: in Polish nothing is translated.
  const { decrypt, encrypt, newVector } = await import("./cipher");
  const vector = newVector();
  const content = encrypt(text, vector);
  const request = { content, vector, mode, targetLang, sourceLang };
  const { result = "" } = readReply(await api.translations.translate(request, options), translation) ?? {};
  return result.length >= SHORTEST_RESULT ? decrypt(result, vector) : undefined;
}
