import { type Id, isSameId } from "@/services/values";
import type { LatLng } from "@/ui/map";

/** A place in the catalogue's tree. */
export interface Branch {
  id: number;
  name: string;
  parentId?: number | null;
  children?: Branch[];
  _refs?: {
    /** It stands for another place, holds offers, or is a page to read. Anything else holds further places. */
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

/** A way in which an institution helps. */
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
  /** It is asked for once the offers are there. */
  institution?: Institution;
}

export function findBranch(branches: readonly Branch[], id: Id | undefined): Branch | undefined {
  for (const branch of branches) {
    const found = isSameId(branch.id, id) ? branch : findBranch(branch.children ?? [], id);
    if (found) return found;
  }
}

/** What a place really is: one that stands for another shows that one. */
export function resolved(tree: readonly Branch[], branch: Branch): Branch {
  if (branch._refs?.type !== "alias") return branch;
  return findBranch(tree, branch._refs.categoryId) ?? { ...branch, _refs: undefined, children: [] };
}

/** Places that would open an empty list of offers aren't shown. */
export const listed = ({ children }: Branch) =>
  (children ?? []).filter(({ _refs }) => _refs?.type !== "task" || (_refs.tasks?.length ?? 0) > 0);

/** The first "//" of a name breaks its line. */
export const inLines = (name: string | null | undefined) => name?.replace(/ \/\/ |\/\//, "\n");

/** Places of institutions that the city's server has wrong, by their number and exact street. */
const corrections: readonly [id: number, street: string, LatLng][] = [
  [2, "Klonowa 14", { latitude: 54.615189, longitude: 17.028983 }],
];

/** Where an institution is; nothing when nobody knows. */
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
    // It was written by hand, per cent sign and all.
  }
  return number.trim().replace(/[\s()-]/g, "");
}

export const webAddress = (webSite: string) => (webSite.startsWith("http") ? webSite : `http://${webSite}`);
