/** How an empty list or text may come. Last, its field is left out. */
const words = [null, "", false, {}, undefined];

/**
 * A reply as loosely typed servers write it: numbers as texts and the other way round, a list that was filtered as a
 * record by index, and many words for nothing. Of a list's records, every other one comes without its own lists, and
 * there is one more, of which nothing is left.
 */
export function loosely(reply: unknown) {
  let count = 0;
  const nothing = () => words[count++ % words.length];
  const write = (value: unknown, hasLists = true): unknown => {
    if (typeof value === "boolean") return value;
    if (typeof value === "number") return String(value);
    if (typeof value === "string" && value) return String(Number(value)) === value ? Number(value) : value;
    const isList = Array.isArray(value);
    const fields = Object.entries(value || {});
    if (fields.length === 0 || (isList && !hasLists)) return nothing();
    const mayHave = (name: string, field: unknown) =>
      isList ? Number(name) % 2 === 0 || Array.isArray(field) : hasLists;
    const written = fields.map(([name, field]) => [name, write(field, mayHave(name, field))]);
    const isOfRecords = isList && value.every((one) => one && typeof one === "object" && !Array.isArray(one));
    if (isOfRecords) written.push([value.length, nothing()]);
    return Object.fromEntries(written);
  };
  return write(reply);
}
