import { langDefault, langs, type MessageCatalogue } from "./languages";

export interface Translator {
  /** What the catalogue holds at the dotted key: a text, a list or a record; an empty list when there is nothing. */
  // biome-ignore lint/suspicious/noExplicitAny: the catalogue's entries differ in kind, the caller knows which it reads
  (key: string, section?: string, language?: string): any;
  /** The text at the key, and an empty text when there is none. */
  text(key: string, section?: string, language?: string): string;
}

type Node = string | false | readonly Node[] | { readonly [key: string]: Node };

export function makeTranslator(defaultSection: string | undefined, catalogue: MessageCatalogue): Translator {
  function t(key: string, section?: string, language?: string) {
    const other = language && langs.find(({ title }) => title === language);
    const root = (other ? other.text : catalogue) as { readonly [section: string]: Node };
    if (typeof key !== "string") return failed("translation keys fail:", key, typeof key);
    const name = section || defaultSection || "";
    let node: Node | undefined = Object.hasOwn(root, name) ? root[name] : undefined;
    if (!node) return failed("translation lang fail:", section, defaultSection, name, Object.keys(root));
    for (const part of key.split(".")) {
      node =
        typeof node === "object" && Object.hasOwn(node, part)
          ? (node as Record<string, Node>)[part]
          : undefined;
      if (!node) return failed("translation failed:", key, section, defaultSection, name);
    }
    return node;
  }
  const text = (key: string, section?: string, language?: string) => {
    const found = t(key, section, language);
    return typeof found === "string" ? found : "";
  };
  return Object.assign(t, { text });
}

function failed(...diagnostic: unknown[]): [] {
  if (__DEV__) console.warn(...diagnostic);
  return [];
}

/** For texts that don't follow the interface language, such as the names under which screens are reported. */
export const translateDefault = makeTranslator("main", langDefault.text);

/** A server's record may carry a field's translation beside it, as `title_ua` beside `title`. */
export function tryGetTranslatedField<Field extends string>(
  record: { readonly [key in Field]?: unknown },
  field: Field,
  language: string,
  // biome-ignore lint/suspicious/noExplicitAny: the record is the server's
): any {
  const translated =
    language === "pl" ? undefined : (record as Record<string, unknown>)[`${field}_${language}`];
  return translated || record[field];
}
