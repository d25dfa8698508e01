import { placeholder, type RouteRow } from "@/ui/route";

declare module "@/services/routes" {
  interface Routes {
    Animals: { page?: number; page_set_time?: number };
    Animal: undefined;
    AnimalArticle: undefined;
    AnimalForm: undefined;
    AnimalsFAQStandalone: undefined;
    AnimalsFAQPrivacyStandalone: undefined;
  }
}

export const routes: readonly RouteRow[] = [
  ["Animals", placeholder, -1],
  ["Animal", placeholder],
  ["AnimalArticle", placeholder],
  ["AnimalForm", placeholder],
  ["AnimalsFAQStandalone", placeholder],
  ["AnimalsFAQPrivacyStandalone", placeholder],
];
