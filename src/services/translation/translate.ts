import { api } from "../api";
import type { RequestOptions } from "../http";

const SHORTEST_RESULT = 6;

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
  const { result } = (await api.translations.translate(request, options)).data ?? {};
  return typeof result === "string" && result.length >= SHORTEST_RESULT ? decrypt(result, vector) : undefined;
}
