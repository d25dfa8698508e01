/**
 * The Polish side of a map of server words. The servers speak Polish, so there each word is `false`: show it
 * as it was sent. The files beside this one hold the words, once, with their Ukrainian reading.
 */
export function asSent<Words extends object>(words: Words): { readonly [Word in keyof Words]: false } {
  const none = Object.keys(words).map((word) => [word, false]);
  return Object.fromEntries(none);
}
