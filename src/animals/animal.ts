import type { PetConditions } from "@/services/api/animals";
import { id, list, type Read, record, text } from "@/services/replies";

/** An animal of the shelter. Unknown fields are missing or empty. */
export const animal = record(
  { id, name: text },
  {
    image: text,
    /** The addresses of its pictures. */
    gallery: list(text),
    /** The shelter's names of the groups to which it belongs. */
    categories: list(text),
    meta: record(
      {},
      {
        type: text,
        sex: text,
        age: text,
        reference_number: text,
        size: text,
        race: text,
        chip: text,
        deworming: text,
        flea: text,
        vaccination: text,
        castration: text,
        health: text,
        character: text,
        adults_attitude: text,
        children_attitude: text,
        cats_attitude: text,
        location_info: text,
        additional_info: text,
        adoption: list(text),
      },
    ),
  },
);
export interface Animal extends Read<typeof animal> {}

/** The shelter's names of its groups. */
const CATS = "Koty do adopcji";
const DOGS = "Psy do adopcji";
const SENIORS = "Seniorzy do adopcji";
export const WAITING = "Czeka na wirtualną adopcję";
const ADOPTED = "Wirtualnie zaadoptowany";
const SPONSORED = "Merdalin Tomplaki";
const FOSTERED = "Dom tymczasowy";
const HOUSED = "Ma dom";
const DEAD = "Odeszły za TM";

/** The lists of animals: looking for a home, in foster homes, with a new home, and virtually adopted. */
export type Group = keyof typeof groups;

export const groups = {
  homeless: {
    categories: [CATS, DOGS, SENIORS],
    categoriesAllowed: [CATS, DOGS, SENIORS, WAITING, ADOPTED, SPONSORED, FOSTERED],
  },
  fostered: { categories: [FOSTERED], categoriesAllowed: [FOSTERED, ADOPTED, SPONSORED] },
  housed: { categories: [HOUSED], categoriesAllowed: [] },
  adopted: {
    categories: [ADOPTED],
    categoriesAllowed: [SPONSORED, FOSTERED, WAITING, DOGS, CATS, SENIORS, DEAD, ADOPTED],
  },
} as const;

/** The filter for a group. */
export type Filter = Omit<PetConditions, "categories" | "categoriesAllowed" | "publishedAt">;

export interface Wanted {
  group: Group;
  filter?: Filter;
}

/** Leaves out filters that are off, and an age of 0. */
export const inUse = (filter: Filter): Filter =>
  Object.fromEntries(
    Object.entries(filter).filter(([, value]) => value && (typeof value !== "string" || Number(value) !== 0)),
  );

/** The badges on an animal's picture and page, in this order. */
export const badges = [
  { category: WAITING, text: "waiting_for_v_a", colour: "rgba(227, 163, 78, 0.75)" },
  { category: HOUSED, text: "has_house", colour: "rgba(44, 79, 133, 0.5)" },
  { category: SPONSORED, text: "c_r", colour: "rgba(61, 61, 61, 0.5)" },
  { category: FOSTERED, text: "temp_house", colour: "rgba(29, 115, 128, 0.5)" },
  { category: ADOPTED, text: "virtually_adopted", colour: "rgba(19, 75, 41, 0.5)" },
] as const;

export const badgesOf = ({ categories }: Animal) =>
  badges.filter(({ category }) => categories.includes(category));

/** All pictures. The first one is the portrait. */
export const picturesOf = ({ gallery, image }: Pick<Animal, "gallery" | "image">) =>
  gallery.length === 0 && image ? [image] : gallery;

const sexes: Record<string, Record<string, "catw" | "cat" | "dogw" | "dog">> = {
  kot: { zenska: "catw", meska: "cat" },
  pies: { zenska: "dogw", meska: "dog" },
};

/** The key of the text for its sex. */
export const sexOf = ({ meta }: Animal) => sexes[meta?.type ?? ""]?.[meta?.sex?.trim() ?? ""];
