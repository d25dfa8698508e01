import type { text as polish } from "./pl";

type Catalogue = typeof polish;

/** A file of texts. */
export type Section = Exclude<keyof Catalogue, "test">;

type KeyIn<Node> = keyof Node & (string | number);

/** The dotted keys of a record that lead to a value of this kind. */
type Keys<Node, Kind> = {
  [Key in KeyIn<Node>]:
    | (Node[Key] extends Kind ? `${Key}` : never)
    | (Node[Key] extends string | false | readonly unknown[] ? never : `${Key}.${Keys<Node[Key], Kind>}`);
}[KeyIn<Node>];

/** A dotted key of a text in a section: "title", or "errors.no_email"; within "errors" only "no_email". */
export type TextKey<Name extends Section, Within = ""> = Keys<
  Within extends "" ? Catalogue[Name] : At<Catalogue[Name], Within>,
  string
>;

/** The key of a message. */
export type AlertKey = TextKey<"alerts">;

/** A dotted key of anything in a section: a text, a list or a record. */
export type EntryKey<Name extends Section> = Keys<Catalogue[Name], unknown>;

/** The maps of server words in a section. */
export type WordsKey<Name extends Section> = Keys<Catalogue[Name], { readonly [word: string]: false }>;

type At<Node, Key> = Key extends `${infer First}.${infer Rest}`
  ? First extends keyof Node
    ? At<Node[First], Rest>
    : never
  : Key extends keyof Node
    ? Node[Key]
    : never;

/** The same shape with other texts: a text for a text, and lists of the same length. */
type InAnyLanguage<Node> = Node extends string
  ? string
  : Node extends false
    ? string | false
    : { readonly [Key in keyof Node]: InAnyLanguage<Node[Key]> };

export type EntryAt<Name extends Section, Key> = InAnyLanguage<At<Catalogue[Name], Key>>;
