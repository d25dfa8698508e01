import { type Id, isSameId } from "@/services/values";
import type { LatLng } from "@/ui/map";

/** An entry of the catalogue's tree. */
export interface Branch {
  id: number;
  name: string;
  parentId?: number | null;
  children?: Branch[];
  _refs?: {
    /** An alias of another entry, a list of offers, or a page of text. Any other type has further entries. */
    type?: "alias" | "task" | "informationTable" | string;
    categoryId?: Id;
    tasks?: unknown[];
    infoId?: number;
  };
}

export interface Institution {
  id: number;
  name: string;
  street: string;
  postCode: string;
  phone?: string;
  email?: string;
  webSite?: string;
  locationLat?: number | string | null;
  locationLng?: number | string | null;
}

/** One kind of help from an institution. */
export interface Offer {
  id: number;
  name: string;
  institutionId: number;
  form?: string;
  taskFor?: string;
  period?: string;
  daysAndHours?: string;
  termsOfUse?: string;
  waitingTime?: string;
  /** HTML. */
  tips?: string;
  /** Loaded after the offers. */
  institution?: Institution;
}

export function findBranch(branches: readonly Branch[], id: Id | undefined): Branch | undefined {
  for (const branch of branches) {
    const found = isSameId(branch.id, id) ? branch : findBranch(branch.children ?? [], id);
    if (found) return found;
  }
}

/** The entry to show: for an alias, the entry that it stands for. */
export function resolved(tree: readonly Branch[], branch: Branch): Branch {
  if (branch._refs?.type !== "alias") return branch;
  return findBranch(tree, branch._refs.categoryId) ?? { ...branch, _refs: undefined, children: [] };
}

/** The entries to show. Those with an empty list of offers are left out. */
export const listed = ({ children }: Branch) =>
  (children || []).filter(({ _refs }) => _refs?.type !== "task" || (_refs.tasks?.length ?? 0) > 0);

/** The first "//" in a name becomes a line break. */
export const inLines = (name: string | null | undefined) => name?.replace(/ \/\/ |\/\//, "\n");

/** The correct positions of institutions that the server has wrong, by their id and exact street. */
const corrections: readonly [id: number, street: string, LatLng][] = [
  [2, "Klonowa 14", { latitude: 54.615189, longitude: 17.028983 }],
];

/** The position of an institution, if it is known. */
export function placeOf({ id, street, locationLat, locationLng }: Institution): LatLng | undefined {
  const correction = corrections.find(([its, exactly]) => isSameId(its, id) && exactly === street);
  if (correction) return correction[2];
  const [latitude, longitude] = [locationLat, locationLng].map((value) => Number.parseFloat(String(value)));
  return latitude && longitude ? { latitude, longitude } : undefined;
}

export function dialled(phone: string): string {
  let number = phone;
  try {
    number = decodeURIComponent(phone);
  } catch {
    // The text was typed by hand and may have a "%" that isn't an escape.
  }
  return number.trim().replace(/[\s()-]/g, "");
}

export const webAddress = (webSite: string) => (webSite.startsWith("http") ? webSite : `http://${webSite}`);
