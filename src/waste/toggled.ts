/** The list without the entry, or with it if it wasn't there. */
export const toggled = (list: readonly number[], entry: number) =>
  list.includes(entry) ? list.filter((one) => one !== entry) : [...list, entry];
