/** What a cell of a table needs: how many letters its longest word and all of its text have. */
export interface CellSize {
  word: number;
  text: number;
  /** How many columns it covers. */
  span: number;
}

/** What covers a column in one row: a cell, or the rest of one that began in a row above. */
interface Place<Cell> {
  cell?: Cell;
  span: number;
  /** It covers the next row too. */
  goesOn: boolean;
}

/** The places of each row, from the left: a cell that covers several rows moves the cells of the rows below aside. */
export function placesOf<Cell extends { span: number; rows: number }>(table: readonly (readonly Cell[])[]) {
  /** How many more rows each column is covered from above. */
  const covered: number[] = [];
  return table.map((row) => {
    const left = [...row];
    const places: Place<Cell>[] = [];
    for (let column = 0; left.length > 0 || covered.slice(column).some((rows) => rows > 0); ) {
      const above = covered[column] ?? 0;
      const cell = above > 0 ? undefined : left.shift();
      const { span, rows } = cell ?? { span: 1, rows: Math.max(1, above) };
      for (const end = column + span; column < end; column++) covered[column] = rows - 1;
      places.push({ cell, span, goesOn: rows > 1 });
    }
    return places;
  });
}

export const sum = (numbers: readonly number[]) => numbers.reduce((all, one) => all + one, 0);

/**
 * The widths of a table's columns, in letters. No word is broken, even if the table gets wider than the room; what is
 * left over goes to the columns with more to read.
 */
export function columnsOf(rows: readonly (readonly CellSize[])[], room: number): number[] {
  const columns = Array.from(
    { length: Math.max(0, ...rows.map((row) => sum(row.map(({ span }) => span)))) },
    () => ({
      word: 1,
      text: 1,
    }),
  );
  for (const row of rows) {
    let place = 0;
    for (const { word, text, span } of row) {
      const column = columns[place];
      if (column && span === 1) {
        column.word = Math.max(column.word, word);
        column.text = Math.max(column.text, Math.min(text, room));
      }
      place += span;
    }
  }
  const left = Math.max(0, room - sum(columns.map(({ word }) => word)));
  const wishes = sum(columns.map(({ word, text }) => text - word));
  return columns.map(({ word, text }) => word + (wishes && (left * (text - word)) / wishes));
}
