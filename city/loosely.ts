/** How an empty list or text may come. Last, its field is left out. */
const words = [null, "", false, {}, undefined];

/** So many records may fill a page. */
const PAGE = 10;

/**
 * A reply as loosely typed servers write it: numbers as texts and the other way round, true and false as 1 and "0", digits
 * without their leading zeros, a list that was filtered as a record by index, many words for nothing, and in each list of
 * records one more, of which nothing is left.
 *
 * With `gaps`, something is missing too: every other record of a list has neither its own lists nor its name, and the last
 * one of a full page is the one of which nothing is left.
 */
export function loosely(reply: unknown, gaps: boolean) {
  let count = 0;
  const nothing = () => words[count++ % words.length];
  const write = (value: unknown, isWhole = true): unknown => {
    if (typeof value === "boolean") return value ? 1 : "0";
    if (typeof value === "number") return String(value);
    if (typeof value === "string" && value) {
      const digits = value.replace(/^0+(?=\d+$)/, "");
      return String(Number(digits)) === digits ? Number(digits) : digits;
    }
    const isList = Array.isArray(value);
    const fields = Object.entries(value || {});
    if (fields.length === 0 || (isList && !isWhole)) return nothing();
    const mayHave = (name: string, field: unknown) =>
      !gaps || (isList ? Number(name) % 2 === 0 || Array.isArray(field) : isWhole);
    const name = isList || isWhole ? undefined : fields.find(isName)?.[0];
    const written = fields.map(([key, field]) => [
      key,
      key === name ? "" : write(field, mayHave(key, field)),
    ]);
    const isOfRecords = isList && value.every((one) => one && typeof one === "object" && !Array.isArray(one));
    const last = fields.length - Number(gaps && fields.length >= PAGE);
    if (isOfRecords) written[last] = [last, last < fields.length ? null : nothing()];
    return Object.fromEntries(written);
  };
  // Of an empty reply, an empty list is left.
  return write(reply) || [];
}

/** Some names are addresses. */
const isName = ([key, field]: [string, unknown]) =>
  /name|title|text/i.test(key) && typeof field === "string" && /^[^/]+$/.test(field);
