import { translateEncrypted } from "./translate";

/** Of a text with many tags, the piece between one pair. */
function piece(text: string, tag: string): string | undefined {
  const opening = `<${tag}>`;
  const start = text.indexOf(opening) + opening.length;
  const end = text.indexOf(`</${tag}>`);
  return start >= opening.length && end > start ? text.slice(start, end) : undefined;
}

/**
 * Translates many texts in one request; equal ones travel once. The keys become tags: short words, such as "name" or
 * "wst_12". What has no translation, for whatever reason, is missing from the outcome, and stays as it is on the screen.
 */
export async function translateTexts<Key extends string>(
  lang: string,
  texts: Partial<Record<Key, string | null>>,
  sourceLang?: string,
): Promise<Partial<Record<Key, string>>> {
  const tags = new Map<string, string>();
  const given = Object.entries(texts) as [Key, string | null][];
  for (const [key, text] of given) if (text && !tags.has(text)) tags.set(text, key);
  const joined = [...tags].map(([text, tag]) => `<${tag}>${text}</${tag}>`).join("");
  const translated = joined && (await translateOrNothing(lang, joined, sourceLang));
  if (!translated) return {};
  const found = given.flatMap(([key, text]) => {
    const translation = text && piece(translated, tags.get(text) ?? key);
    return translation ? [[key, translation]] : [];
  });
  return Object.fromEntries(found);
}

const TAG = "par";

/** The same for a list, whose order tells which translation belongs where. */
export async function translateList(lang: string, texts: readonly string[]): Promise<(string | undefined)[]> {
  const joined = texts.map((text) => `<${TAG}>${text}</${TAG}>`).join("");
  const translated = joined && (await translateOrNothing(lang, joined));
  const pieces = translated ? translated.replaceAll(`<${TAG}>`, "").split(`</${TAG}>`) : [];
  return texts.map((_, index) => pieces[index]?.trim() || undefined);
}

/** Whoever writes is asked whether to try again. Whoever reads has the Polish text before her, and isn't bothered. */
const translateOrNothing = (lang: string, text: string, sourceLang?: string) =>
  translateEncrypted(lang, text, 1, sourceLang, { isQuiet: !sourceLang }).catch(() => undefined);
