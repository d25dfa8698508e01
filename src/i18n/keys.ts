import type { text as polish } from "./pl";

type Catalogue = typeof polish;

/** A file of texts. */
export type Section = Exclude<keyof Catalogue, "test">;

type KeyIn<Node> = keyof Node & (string | number);

/** The dotted keys below a record at which something of this kind stands. */
type Keys<Node, Kind> = {
  [Key in KeyIn<Node>]:
    | (Node[Key] extends Kind ? `${Key}` : never)
    | (Node[Key] extends string | false | readonly unknown[] ? never : `${Key}.${Keys<Node[Key], Kind>}`);
}[KeyIn<Node>];

/** Where a section has a text: "title", or "errors.no_email"; within "errors" only "no_email". */
export type TextKey<Name extends Section, Within = ""> = Keys<
  Within extends "" ? Catalogue[Name] : At<Catalogue[Name], Within>,
  string
>;

/** A message over the screen. */
export type AlertKey = TextKey<"alerts">;

/** Where a section has anything: a text, a list, or a record of more. */
export type EntryKey<Name extends Section> = Keys<Catalogue[Name], unknown>;

/** The words of the city's servers that a section translates. */
export type WordsKey<Name extends Section> = Keys<Catalogue[Name], { readonly [word: string]: false }>;

type At<Node, Key> = Key extends `${infer First}.${infer Rest}`
  ? First extends keyof Node
    ? At<Node[First], Rest>
    : never
  : Key extends keyof Node
    ? Node[Key]
    : never;

/** In any language: other words, but a text for a text, and lists of the same length. */
type InAnyLanguage<Node> = Node extends string
  ? string
  : Node extends false
    ? string | false
    : { readonly [Key in keyof Node]: InAnyLanguage<Node[Key]> };

export type EntryAt<Name extends Section, Key> = InAnyLanguage<At<Catalogue[Name], Key>>;
