import { type Reader, readPart, type record, text } from "./replies";

type Readers = Record<string, Reader<unknown>>;

/**
 * Reads a record that comes as a row. The names of its columns are sent beside the rows:
 *
 *     list(row(timesFields, { stop_id: id }, { delay: number }))
 *
 * Only declared columns are kept.
 */
export function row<Needed extends Readers, Optional extends Readers = Record<never, never>>(
  columns: readonly string[],
  needed: Needed,
  optional?: Optional,
) {
  const fields = Object.entries({ ...needed, ...optional }).map(([name, read]) => ({
    name,
    read,
    column: columns.indexOf(name),
    isNeeded: name in needed,
    missing: name in needed && read === text ? "" : undefined,
  }));
  const readRow = (sent: unknown, faults: string[]) => {
    const values = Object(sent);
    const made: Record<string, unknown> = {};
    // A line can have 70,000 times. Any other kind of loop takes several times as long.
    for (let i = 0; i < fields.length; i++) {
      const { name, read, column, isNeeded, missing } = fields[i] as (typeof fields)[number];
      const value = readPart(read, values[column], name, faults) ?? missing;
      if (isNeeded && value === undefined) {
        faults.push(`: a row without ${name}`);
        return;
      }
      made[name] = value;
    }
    return made;
  };
  return readRow as ReturnType<typeof record<Needed, Optional>>;
}
