/**
 * The type of another language's catalogue: a text for each text, also where Polish has `false` ("show the server's own
 * word"), the same records, and lists of the same length.
 */
export type SameShape<T> = T extends string | false
  ? string
  : { readonly [Key in keyof T]: SameShape<T[Key]> };
