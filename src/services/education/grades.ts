/** A grade as a tile shows it (`oneLine`), and opened (`twoLines`). `mode` says how the text was shortened. */
export interface ScoreSymbol {
  oneLine: string;
  twoLines: string;
  mode: -1 | 0 | 1 | 2 | 3;
}

const symbols = {
  "ba.n.": ["Bardzo Niski"],
  dst: ["Dostateczny", "dostateczny"],
  oop: ["Ocena opisowa", "ocena"],
  bdb: ["bardzo dobry", "bdb"],
  "bdb+": ["bardzo dobry+", "bdb+", "bdb/cel"],
  "bdb-": ["bardzo dobry-", "bdb-"],
  "cel+": ["cel+"],
  "cel-": ["cel-"],
  "db+": ["db+", "db/bdb", "dobry+"],
  "db-": ["db-"],
  db: ["dobry"],
  dop: ["dop"],
  "dop+": ["dop+", "dop/dst"],
  "dop-": ["dop-"],
  "dst+": ["dostateczny+", "dst+", "dst/db"],
  "dps+": ["dps+"],
  "dps-": ["dps-"],
  "dst-": ["dst-"],
  ndst: ["ndst", "niedostateczny"],
  "ndst+": ["ndst+", "ndst/dop"],
  "n.oc.": ["nie oceniano"],
  "n.od.": ["nie oddał/a"],
  "n.p.": ["nie pisał/a"],
  nkl: ["nieklasyfikowana", "nieklasyfikowany"],
  nb: ["nieobecny/a"],
  nzal: ["nzal"],
  zal: ["zal"],
  zw: ["zwolniona", "zwolniony"],
};
const fixed = new Map(
  Object.entries(symbols).flatMap(([symbol, texts]) => texts.map((text) => [text, symbol] as const)),
);

const sameText = (text: string, mode: ScoreSymbol["mode"]) => ({ oneLine: text, twoLines: text, mode });

export function scoreSymbol(text: string): ScoreSymbol {
  const symbol = fixed.get(text);
  return symbol ? sameText(symbol, -1) : shortened(text);
}

/** Marks, points and pairs of them stay as they are; other words are cut to their first letters. */
export function shortened(text: string): ScoreSymbol {
  const { length } = text;
  if (length >= 4 && length <= 8 && text.split("/").length === 2)
    return { oneLine: text, twoLines: text.replace("/", "\n"), mode: 3 };
  if ((length === 2 || length === 3) && text.startsWith("/")) return sameText(text.slice(1), 3);
  if (length <= 3) return sameText(text, 0);
  const twoLines = text.replace("/", "\n").replace("\\", "\n").replace("\n\n", "\n");
  const probe = twoLines.replace(" ", "").replace(" ", "").replace(",", "").trim();
  if (/^[+-]?\d/.test(probe) && probe.length < 7) return { oneLine: text, twoLines, mode: 1 };
  return sameText(`${text.slice(0, 3).trim()}.`, 2);
}
