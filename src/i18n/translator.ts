import type { EntryAt, EntryKey, Section, TextKey, WordsKey } from "./keys";
import { type LanguageRecord, langDefault, langs, type MessageCatalogue } from "./languages";

type Language = LanguageRecord["title"];

/** Keys are checked against the Polish catalogue by the type checker. */
export interface Translator<Default extends Section = never> {
  /** The text, list or record at a dotted key. */
  <Key extends EntryKey<Name>, Name extends Section = Default>(
    key: Key,
    section?: Name,
    language?: Language,
  ): EntryAt<Name, Key>;
  text<Name extends Section = Default>(key: TextKey<Name>, section?: Name, language?: Language): string;
  /** Translates a word of the city's servers. An unknown word stays as it is. */
  word<Name extends Section = Default>(words: WordsKey<Name>, word?: string, section?: Name): string;
  /** The same translator with another default section. */
  in<Name extends Section>(section: Name): Translator<Name>;
}

type Node = string | false | readonly Node[] | { readonly [key: string]: Node };

const made = new WeakMap<MessageCatalogue, Map<Section | undefined, Translator>>();

/** Cached, because every component asks for a translator at each render. */
export function makeTranslator<Default extends Section = never>(
  defaultSection: Default | undefined,
  catalogue: MessageCatalogue,
): Translator<Default> {
  const known = made.get(catalogue) ?? new Map<Section | undefined, Translator>();
  made.set(catalogue, known);
  const translator = known.get(defaultSection) ?? newTranslator(defaultSection, catalogue);
  known.set(defaultSection, translator as Translator);
  return translator as Translator<Default>;
}

function newTranslator<Default extends Section>(
  defaultSection: Default | undefined,
  catalogue: MessageCatalogue,
): Translator<Default> {
  function entry(key: string, section: string = defaultSection ?? "", language?: Language): Node | undefined {
    const other = language && langs.find(({ title }) => title === language);
    let node: Node | undefined = (other ? other.text : catalogue) as { readonly [section: string]: Node };
    for (const part of [section, ...key.split(".")])
      node =
        typeof node === "object" && Object.hasOwn(node, part)
          ? (node as Record<string, Node>)[part]
          : undefined;
    if (node === undefined && __DEV__) console.warn("There is no text", section, key);
    return node;
  }
  const text = (key: string, section?: string, language?: Language) => {
    const found = entry(key, section, language);
    return typeof found === "string" ? found : "";
  };
  const word = (words: string, sent?: string | null, section?: string) => {
    const known = entry(words, section) as Record<string, string | false> | undefined;
    return (known && sent && Object.hasOwn(known, sent) && known[sent]) || sent || "";
  };
  const within = (section: Section) => makeTranslator(section, catalogue);
  return Object.assign(entry, { text, word, in: within }) as Translator<Default>;
}

/** Always Polish, for texts that don't follow the interface language, such as the reported names of screens. */
export const translateDefault = makeTranslator("main", langDefault.text);

/** A text of a server's record in the given language: the translation stands beside it, as `title_ua` beside `title`. */
export function tryGetTranslatedField<Field extends string>(
  record: { readonly [key in Field]?: unknown },
  field: Field,
  language: string,
): string | undefined {
  const translated =
    language === "pl" ? undefined : (record as Record<string, unknown>)[`${field}_${language}`];
  if (typeof translated === "string" && translated) return translated;
  // The servers also send false or {} for an empty text, which can't be drawn.
  const text = record[field];
  return typeof text === "string" || typeof text === "number" ? String(text) : undefined;
}
