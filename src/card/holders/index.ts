import { translateDefault } from "@/i18n";
import { placeholder, type RouteRow } from "@/ui/route";

export const routes: readonly RouteRow[] = [
  ["CardSubmitRequest", placeholder, translateDefault("submit_request", "cards")],
  ["CardSubmitPerson", placeholder, -1],
  ["PITSubmit", placeholder, -1],
  ["CardSubmitV2", placeholder, -1],
];

export { cardStateText } from "./card-state";
