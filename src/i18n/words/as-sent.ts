/**
 * The Polish side of a map of server words. The servers write Polish, so each word is `false`: show it as it was sent.
 * The other files of this folder hold the words with their Ukrainian translations.
 */
export function asSent<Words extends object>(words: Words): { readonly [Word in keyof Words]: false } {
  const none = Object.keys(words).map((word) => [word, false]);
  return Object.fromEntries(none);
}
