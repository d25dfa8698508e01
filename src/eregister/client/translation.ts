import type { LibrusDataset } from "@/services/context";
import { translateTexts } from "@/services/translation";

type Row = Record<string, unknown>;

/** What is written in Polish only: the list, the field, and the tag that the text travels under. */
const texts = [
  ["uwagiLibrus", "Text", "ut"],
  ["ocenyLibrus", "comment.Text", "sc"],
  ["praceDomowe", "tresc", "hwt"],
  ["praceDomowe", "topic", "hws"],
  ["plannedLessons", "Topic", "plt"],
  ["realizedLessons", "Topic", "rlt"],
  ["nieobecnosci", "justifyComment", "jc"],
  ["nieobecnosci", "justifyStatus", "js"],
  ["announcements", "tresc", "at"],
  ["announcements", "title", "as"],
  ["achievements", "achievement", "hc"],
  ["achievements", "Type", "ht"],
  ["exams", "type", "ex"],
] as const;

type List = (typeof texts)[number][0];

const rowsOf = (dataset: LibrusDataset, list: List): Row[] => {
  const rows: unknown = dataset[list];
  return Array.isArray(rows) ? rows : [];
};

/** The record that has the text, and the text's name in it. */
const placeOf = (row: Row, field: string): [holder: Row | undefined, name: string] =>
  field === "comment.Text" ? [(row.comment || undefined) as Row | undefined, "Text"] : [row, field];

/**
 * The same dataset with a translation beside each text, as `Topic_ua` beside `Topic`. One request does it all. What has
 * no translation stays as it is, and isn't asked for again until the next reload.
 */
export async function translateLibrusDataset(dataset: LibrusDataset, lang: string): Promise<LibrusDataset> {
  const wanted = texts.flatMap(([list, field, tag]) =>
    rowsOf(dataset, list).map((row, index) => {
      const [holder, name] = placeOf(row, field);
      return [`${tag}_${index}`, holder?.[name] || null];
    }),
  );
  const found: Partial<Record<string, string>> = await translateTexts(lang, Object.fromEntries(wanted));
  const translated = { ...dataset, translatedTo: { ...dataset.translatedTo, [lang]: true as const } };
  for (const [list, field, tag] of texts) {
    if (!Array.isArray(translated[list])) continue;
    const rows = rowsOf(translated, list).map((row, index) => {
      const translation = found[`${tag}_${index}`];
      const [holder, name] = placeOf(row, field);
      if (!translation) return row;
      const copy = { ...holder, [`${name}_${lang}`]: translation };
      return holder === row ? copy : { ...row, comment: copy };
    });
    Object.assign(translated, { [list]: rows });
  }
  const lates = new Set(dataset.spoznienia);
  return {
    ...translated,
    spoznienia:
      dataset.spoznienia &&
      translated.nieobecnosci?.filter((_, index) => lates.has(dataset.nieobecnosci?.[index] as never)),
  };
}
