import { type RouteRow, screen } from "@/ui/route";
import type { Animal, Wanted } from "./animal";
import type { PostCategory, ShelterPost } from "./post";

declare module "@/services/routes" {
  interface Routes {
    /** `page` is one of the places in `pages.tsx`. */
    Animals: { page?: number; page_set_time?: number };
    /** `among` is the list that it was opened from. */
    Animal: { animal?: Animal; among?: Wanted };
    AnimalArticle: { article?: ShelterPost; among?: PostCategory };
    AnimalForm: { animal?: Animal };
    AnimalsFAQStandalone: undefined;
    AnimalsFAQPrivacyStandalone: undefined;
  }
}

const load = () => import("./screens");

export const routes: readonly RouteRow[] = [
  ["Animals", screen(async () => ({ default: (await load()).Animals })), -1],
  ["Animal", screen(async () => ({ default: (await load()).Animal }))],
  ["AnimalArticle", screen(async () => ({ default: (await load()).AnimalArticle }))],
  ["AnimalForm", screen(async () => ({ default: (await load()).AnimalForm }))],
  ["AnimalsFAQStandalone", screen(async () => ({ default: (await load()).AnimalsFAQStandalone }))],
  [
    "AnimalsFAQPrivacyStandalone",
    screen(async () => ({ default: (await load()).AnimalsFAQPrivacyStandalone })),
  ],
];
