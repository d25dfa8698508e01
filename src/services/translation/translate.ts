import { api } from "../api";
import type { RequestOptions } from "../http";

const SHORTEST_RESULT = 6;

/**
 * Translates a text, which travels encrypted both ways. Gives nothing when the translator has nothing to say, and fails
 * when it can't be reached.
 */
export async function translateEncrypted(
  targetLang: string,
  text: string,
  mode?: number,
  sourceLang?: string,
  options?: RequestOptions,
): Promise<string | undefined> {
  // Those who read Polish never need it.
  const { decrypt, encrypt, newVector } = await import("./cipher");
  const vector = newVector();
  const content = encrypt(text, vector);
  const request = { content, vector, mode, targetLang, sourceLang };
  const { result } = (await api.translations.translate(request, options)).data ?? {};
  return typeof result === "string" && result.length >= SHORTEST_RESULT ? decrypt(result, vector) : undefined;
}
