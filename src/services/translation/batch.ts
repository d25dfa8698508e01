import { translateEncrypted } from "./translate";

/** The text between the opening and closing tag. */
function piece(text: string, tag: string): string | undefined {
  const opening = `<${tag}>`;
  const start = text.indexOf(opening) + opening.length;
  const end = text.indexOf(`</${tag}>`);
  return start >= opening.length && end > start ? text.slice(start, end) : undefined;
}

/**
 * Translates many texts in one request; equal ones are sent once. The keys become tags, so they have to be short words,
 * such as "name" or "wst_12". A text without a translation is missing from the result, and the screen shows the
 * original.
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
  const translated = joined && (await tryTranslate(lang, joined, sourceLang));
  if (!translated) return {};
  const found = given.flatMap(([key, text]) => {
    const translation = text && piece(translated, tags.get(text) ?? key);
    return translation ? [[key, translation]] : [];
  });
  return Object.fromEntries(found);
}

/**
 * With `sourceLang` it is the user's own text, for somebody who needs the translation: a failure asks whether to try again,
 * and throws if the user doesn't want to. Otherwise the original can be read, and a failure stays silent.
 */
const tryTranslate = (lang: string, text: string, sourceLang?: string) =>
  translateEncrypted(lang, text, 1, sourceLang, { isQuiet: !sourceLang }).catch((failure) => {
    if (sourceLang) throw failure;
  });
