import type { RouteTable } from "@/services/routes";
import { partsOf } from "@/ui/screen/parts-of";
import type { Animal, Wanted } from "./animal";
import type { PostCategory, ShelterPost } from "./post";

declare module "@/services/routes" {
  interface Routes {
    /** `page` is an index in `pages.tsx`. */
    Animals: { page?: number; page_set_time?: number };
    /** `among` is the list from which it was opened. */
    Animal: { animal?: Animal; among?: Wanted };
    AnimalArticle: { article?: ShelterPost; among?: PostCategory };
    AnimalForm: { animal?: Animal };
    AnimalsFAQStandalone: undefined;
    AnimalsFAQPrivacyStandalone: undefined;
  }
}

const part = partsOf(() => import("./screens"));

export const routes = {
  Animals: [part("Animals"), -1],
  Animal: [part("Animal")],
  AnimalArticle: [part("AnimalArticle")],
  AnimalForm: [part("AnimalForm")],
  AnimalsFAQStandalone: [part("AnimalsFAQStandalone")],
  AnimalsFAQPrivacyStandalone: [part("AnimalsFAQPrivacyStandalone")],
} satisfies RouteTable;
