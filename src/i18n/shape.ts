/**
 * What another language must hold to say the same as the Polish catalogue: a text for each text, a text too
 * where Polish has `false` ("show the server's own word"), records alike, and lists of the same length.
 */
export type SameShape<T> = T extends string | false
  ? string
  : { readonly [Key in keyof T]: SameShape<T[Key]> };
