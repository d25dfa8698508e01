/** The entries that have a name. Undefined if there are none, since then there is nothing to choose. */
export const choosable = <Entry extends { name?: string | null }>(list: Entry[]) => {
  const named = list.filter(({ name }) => name);
  return named.length > 0 ? named : undefined;
};
