import { address, at, given, type Id } from "./address";
import { requests, type WhenFocused } from "./client";

/** The words, in the shelter's own language, of what the person has chosen. */
const chosen = (choices: Record<string, boolean>) => Object.keys(choices).filter((word) => choices[word]);

/** The animal shelter. */
export const animals = {
  getPets: (
    whenFocused: WhenFocused,
    limit: number,
    offset: number,
    categories: readonly string[],
    categoriesAllowed: readonly string[],
    publishedAt: string | false,
    dog: boolean,
    cat: boolean,
    senior: boolean,
    female: boolean,
    male: boolean,
    ageFrom: Id | false,
    ageTo: Id | false,
    small: boolean,
    medium: boolean,
    large: boolean,
    calm: boolean,
    active: boolean,
  ) =>
    requests.post(
      whenFocused,
      address("/pets", {
        force_key: 1,
        offset,
        limit,
        published_at: given(publishedAt),
        "type[]": chosen({ pies: dog, kot: cat }),
        "categories_type[]": chosen({ "Seniorzy do adopcji": senior }),
        "sex[]": chosen({ zenska: female, meska: male }),
        age_from: given(ageFrom),
        age_to: given(ageTo),
        "size[]": chosen({ małe: small, średnie: medium, duże: large }),
        "activity[]": chosen({ stateczny: calm, aktywny: active }),
      }),
      { categories, categories_allowed: categoriesAllowed },
    ),
  getPetsPaged: (whenFocused: WhenFocused, limit: number, offset: number, category: string | false = false) =>
    requests.get(whenFocused, address("/pets/pages", { limit, offset, category: given(category) })),
  submitAdoption: (
    whenFocused: WhenFocused,
    petId: Id,
    personType: Id,
    guardianName: string,
    email: string,
    phone: string,
    infoOnWebsite: boolean | Id,
    allowPublishName: boolean | Id,
  ) =>
    requests.post(whenFocused, at`/pets/${petId}/sendAdoptionForm`, {
      person_type: personType,
      guardian_name: guardianName,
      email,
      phone,
      info_on_website: infoOnWebsite,
      allow_publish_name: allowPublishName,
    }),
};
