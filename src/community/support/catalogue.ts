import { anything, id, list, number, type Read, type Reader, record, text } from "@/services/replies";
import { type Id, isSameId } from "@/services/values";
import type { LatLng } from "@/ui/map";

/** An entry of the catalogue's tree. */
export interface Branch {
  id: number;
  name: string;
  parentId?: number;
  children: Branch[];
  _refs?: Read<typeof references>;
}

const references = record(
  {},
  {
    /** An alias of another entry, a list of offers, or a page of text. Any other type has further entries. */
    type: text as Reader<"alias" | "task" | "informationTable" | undefined>,
    categoryId: id,
    tasks: list(anything),
    infoId: number,
  },
);

export const branches: Reader<Branch[]> = list(
  record(
    { id: number, name: text },
    {
      parentId: number,
      children: (sent: unknown, faults: string[]) => branches(sent, faults),
      _refs: references,
    },
  ),
);

export const institution = record(
  { name: text },
  {
    id: number,
    street: text,
    postCode: text,
    phone: text,
    email: text,
    webSite: text,
    locationLat: number,
    locationLng: number,
  },
);
export interface Institution extends Read<typeof institution> {}

/** One kind of help from an institution. */
export const offer = record(
  { id: number, name: text, institutionId: number },
  {
    form: text,
    taskFor: text,
    period: text,
    daysAndHours: text,
    termsOfUse: text,
    waitingTime: text,
    /** HTML. */
    tips: text,
  },
);
export interface Offer extends Read<typeof offer> {
  /** Loaded after the offers. */
  institution?: Institution;
}

export function findBranch(branches: readonly Branch[], id: Id | undefined): Branch | undefined {
  for (const branch of branches) {
    const found = isSameId(branch.id, id) ? branch : findBranch(branch.children, id);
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
  children.filter(({ _refs }) => _refs?.type !== "task" || _refs.tasks.length > 0);

/** The first "//" in a name becomes a line break. */
export const inLines = (name: string | undefined) => name?.replace(/ \/\/ |\/\//, "\n");

/** The correct positions of institutions that the server has wrong, by their id and exact street. */
const corrections: readonly [id: number, street: string, LatLng][] = [
  [2, "Klonowa 14", { latitude: 54.615189, longitude: 17.028983 }],
];

/** The position of an institution, if it is known. */
export function placeOf({ id, street, locationLat, locationLng }: Institution): LatLng | undefined {
  const correction = corrections.find(([its, exactly]) => its === id && exactly === street);
  if (correction) return correction[2];
  return locationLat && locationLng ? { latitude: locationLat, longitude: locationLng } : undefined;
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
