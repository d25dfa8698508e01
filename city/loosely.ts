/** How an empty list or text may come. Last, its field is left out. */
const nothing = [null, "", false, {}, undefined];

/**
 * A reply as loosely typed servers write it: numbers as texts and the other way round, a list that was filtered as a
 * record by index, and many words for nothing. Of a list's records, every other one comes without its own lists.
 */
export function loosely(reply: unknown) {
  let count = 0;
  const write = (value: unknown, hasLists = true): unknown => {
    if (typeof value === "boolean") return value;
    if (typeof value === "number") return String(value);
    if (typeof value === "string" && value) return String(Number(value)) === value ? Number(value) : value;
    const isList = Array.isArray(value);
    const fields = Object.entries(value || {});
    if (fields.length === 0 || (isList && !hasLists)) return nothing[count++ % nothing.length];
    const mayHave = (name: string, field: unknown) =>
      isList ? Number(name) % 2 === 0 || Array.isArray(field) : hasLists;
    return Object.fromEntries(fields.map(([name, field]) => [name, write(field, mayHave(name, field))]));
  };
  return write(reply);
}
