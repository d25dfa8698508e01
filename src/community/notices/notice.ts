import { DateTime } from "luxon";
import { byKey, filled, id, list, number, type Read, type Reader, record, text } from "@/services/replies";
import { compareTexts, type Id } from "@/services/values";

/** A category of the notice board. Only a category without subcategories has notices. */
export interface Category {
  id: string;
  name: string;
  /** The number of its icon, from 1 to 12. */
  icon?: Id;
  subcategories: Category[];
}

interface SentCategory extends Omit<Category, "id" | "subcategories"> {
  subcategories: Record<string, SentCategory>;
}

/** The categories by their id. */
export const categories: Reader<Record<string, SentCategory>> = byKey(
  record(
    { name: text },
    { icon: id, subcategories: (sent: unknown, faults: string[]) => categories(sent, faults) },
  ),
);

const attachment = record(
  {
    /** The address of the file. */
    name: filled,
  },
  { title: text },
);
export interface Attachment extends Read<typeof attachment> {}

/** In seconds, as are all times of the register. */
const change = record({}, { created_at: number, action: text, author: text });

/** A notice. Some texts have a translation beside them, such as `title_ua`. */
export const notice = record(
  { id: number, title: text },
  {
    content: text,
    publication_date: text,
    publication_date_to: text,
    addInfo: text,
    attachments: list(attachment),
    author: text,
    update_date: text,
    changes_history: record(
      {},
      {
        summary: record(
          {},
          { responsible_person: text, date_of_manufacture: number, published_date: number },
        ),
        last_change: record({}, { create_author: text }),
        changes: list(change),
      },
    ),
    /** 0 if there is none. */
    prev_id: number,
    next_id: number,
  },
);
export interface Notice extends Read<typeof notice> {}

/** The subcategories of these are years, and sorted newest first. */
const NEWEST_FIRST = ["7485", "1702"];

/** The tree of categories, in the order of their numbers. */
export const treeOf = (sent: Record<string, SentCategory>, parent = ""): Category[] => {
  const places = Object.entries(sent).map(([id, { subcategories, ...category }]) => ({
    ...category,
    id,
    subcategories: treeOf(subcategories, id),
  }));
  if (!NEWEST_FIRST.includes(parent)) return places.sort((one, other) => Number(one.id) - Number(other.id));
  return places.sort((one, other) => compareTexts(other.name, one.name));
};

export function findCategory(tree: readonly Category[], id: string): Category | undefined {
  for (const category of tree) {
    const found = category.id === id ? category : findCategory(category.subcategories, id);
    if (found) return found;
  }
}

/** Polish has three forms: 1 podkategoria, 2 podkategorie, 5 podkategorii. */
export function countWord(count: number): "subcat" | "subcats" | "subcats1" {
  const [last, lastTwo] = [count % 10, count % 100];
  if (last === 0 || last >= 5 || (lastTwo > 10 && lastTwo < 20)) return "subcats";
  return last === 1 ? "subcat" : "subcats1";
}

/** A missing or negative number means that there is no such notice. */
const existing = (id = 0) => (id > 0 ? [id] : []);

/** The notices in the order for swiping, with the neighbours of this one. The next notice is on the left. */
export function withNeighbours(ids: readonly number[], { id, next_id, prev_id }: Notice): readonly number[] {
  const next = ids[0] === id ? existing(next_id) : [];
  const previous = ids.at(-1) === id ? existing(prev_id) : [];
  return [...new Set([...next, ...ids, ...previous])];
}

export const dayOf = (date: string | undefined) => date?.slice(0, 10) || undefined;

const formatted = (format: string) => (seconds: number | undefined) =>
  seconds ? DateTime.fromSeconds(seconds).toFormat(format) : undefined;
export const dateOf = formatted("dd.MM.yyyy");
export const momentOf = formatted("dd.MM.yyyy HH:mm");

export const fileName = ({ name }: Attachment) => name.slice(name.lastIndexOf("/") + 1);
