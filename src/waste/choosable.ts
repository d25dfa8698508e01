/** Nobody can choose what has no name, and an empty list is as good as none. */
export const choosable = <Entry extends { name?: string | null }>(list: Entry[]) => {
  const named = list.filter(({ name }) => name);
  return named.length > 0 ? named : undefined;
};
