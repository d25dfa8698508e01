import type { RequestOptions } from "../http";
import { at, type Id, ifSet } from "./address";
import { get, post } from "./client";

/** A search for animals. What is left out doesn't matter. */
export interface PetConditions {
  categories: readonly string[];
  categoriesAllowed: readonly string[];
  publishedAt?: string;
  dog?: boolean;
  cat?: boolean;
  senior?: boolean;
  female?: boolean;
  male?: boolean;
  ageFrom?: Id;
  ageTo?: Id;
  small?: boolean;
  medium?: boolean;
  large?: boolean;
  calm?: boolean;
  active?: boolean;
}

/** The chosen words in Polish, as the shelter knows them. */
const chosen = (choices: Record<string, boolean | undefined>) =>
  Object.keys(choices).filter((word) => choices[word]);

/** The animal shelter. */
export const animals = {
  getPets: (
    { limit, offset, ...wanted }: PetConditions & { limit: number; offset: number },
    options?: RequestOptions,
  ) =>
    post("/pets", {
      session: true,
      query: {
        offset,
        limit,
        published_at: ifSet(wanted.publishedAt),
        "type[]": chosen({ pies: wanted.dog, kot: wanted.cat }),
        "categories_type[]": chosen({ "Seniorzy do adopcji": wanted.senior }),
        "sex[]": chosen({ zenska: wanted.female, meska: wanted.male }),
        age_from: ifSet(wanted.ageFrom),
        age_to: ifSet(wanted.ageTo),
        "size[]": chosen({ małe: wanted.small, średnie: wanted.medium, duże: wanted.large }),
        "activity[]": chosen({ stateczny: wanted.calm, aktywny: wanted.active }),
      },
      body: { categories: wanted.categories, categories_allowed: wanted.categoriesAllowed },
      changes: false,
      ...options,
    }),
  getPetsPaged: (
    { limit, offset, category }: { limit: number; offset: number; category?: string },
    options?: RequestOptions,
  ) => get("/pets/pages", { query: { limit, offset, category: ifSet(category) }, ...options }),
  submitAdoption: (
    adoption: {
      petId: Id;
      personType: Id;
      guardianName: string;
      email: string;
      phone: string;
      infoOnWebsite: boolean | Id;
      allowPublishName: boolean | Id;
    },
    options?: RequestOptions,
  ) =>
    post(at`/pets/${adoption.petId}/sendAdoptionForm`, {
      body: {
        person_type: adoption.personType,
        guardian_name: adoption.guardianName,
        email: adoption.email,
        phone: adoption.phone,
        info_on_website: adoption.infoOnWebsite,
        allow_publish_name: adoption.allowPublishName,
      },
      changes: "once",
      ...options,
    }),
};
