/**
 * What another language must hold to say the same as the Polish catalogue: a text for each text, a text too
 * where Polish has `false` ("show the server's own word"), lists and records alike.
 */
export type SameShape<T> = T extends string | false
  ? string
  : T extends readonly (infer Item)[]
    ? readonly SameShape<Item>[]
    : { readonly [Key in keyof T]: SameShape<T[Key]> };
