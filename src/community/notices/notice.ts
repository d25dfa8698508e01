import { DateTime } from "luxon";
import { compareTexts } from "@/services/values";

/** A category of the notice board. Only a category without subcategories has notices. */
export interface Category {
  id: string;
  name: string;
  /** The number of its icon, from 1 to 12. */
  icon?: number | string;
  subcategories: Category[];
}

export type SentCategories = Record<
  string,
  Omit<Category, "id" | "subcategories"> & { subcategories?: SentCategories }
>;

export interface Attachment {
  /** The address of the file. */
  name: string;
  title?: string;
}

interface Change {
  /** In seconds, as are all times of the register. */
  created_at: number;
  action: string;
  author: string;
}

/** A notice. Some texts have a translation beside them, such as `title_ua`. */
export interface Notice {
  id: number;
  title: string;
  content?: string;
  publication_date: string;
  publication_date_to?: string;
  addInfo?: string;
  attachments?: Attachment[];
  author?: string;
  update_date?: string;
  changes_history?: {
    summary?: { responsible_person?: string; date_of_manufacture?: number; published_date?: number };
    last_change?: { create_author?: string };
    changes?: Change[];
  };
  /** 0 if there is none. */
  prev_id?: number | string;
  next_id?: number | string;
}

/** The subcategories of these are years, and sorted newest first. */
const NEWEST_FIRST = ["7485", "1702"];

/** The tree of categories, in the order of their numbers. */
export const treeOf = (sent: SentCategories | undefined, parent = ""): Category[] => {
  const places = Object.entries(sent ?? {}).map(([id, { subcategories, ...category }]) => ({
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
const existing = (id: number | string | undefined) => {
  const number = Number.parseInt(String(id), 10);
  return number > 0 ? [number] : [];
};

/** The notices in the order for swiping, with the neighbours of this one. The next notice is on the left. */
export function withNeighbours(
  ids: readonly number[],
  { next_id, prev_id, ...notice }: Notice,
): readonly number[] {
  const id = Number(notice.id);
  const next = ids[0] === id ? existing(next_id) : [];
  const previous = ids.at(-1) === id ? existing(prev_id) : [];
  return [...new Set([...next, ...ids, ...previous])];
}

export const dayOf = (date: string | undefined) => date?.slice(0, 10) || undefined;

const formatted = (format: string) => (seconds: number | undefined) =>
  seconds ? DateTime.fromSeconds(Number(seconds)).toFormat(format) : undefined;
export const dateOf = formatted("dd.MM.yyyy");
export const momentOf = formatted("dd.MM.yyyy HH:mm");

export const fileName = ({ name }: Attachment) => name.slice(name.lastIndexOf("/") + 1);
