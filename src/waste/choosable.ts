/** The entries that have a name. Undefined if there are none, since then there is nothing to choose. */
export function choosable<Entry extends { name?: string }>(list: Entry[]) {
  const named = list.filter((entry): entry is Entry & { name: string } => Boolean(entry.name));
  return named.length > 0 ? named : undefined;
}
