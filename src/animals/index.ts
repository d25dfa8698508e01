import { placeholder, type RouteRow } from "@/ui/route";

export const routes: readonly RouteRow[] = [
  ["Animals", placeholder, -1],
  ["Animal", placeholder],
  ["AnimalArticle", placeholder],
  ["AnimalForm", placeholder],
  ["AnimalsFAQStandalone", placeholder],
  ["AnimalsFAQPrivacyStandalone", placeholder],
];
