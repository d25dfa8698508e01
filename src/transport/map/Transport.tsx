import type { Translator } from "@/i18n";
import { screen } from "@/ui/screen";
import { Section } from "@/ui/section";
import { pages } from "./pages";

const nameOf = (page: number, t: Translator) => t("menu", "transport")[page];
const offered = pages.map((_, page) => page);

/** Everything that moves people through the city, a page for each. */
export default screen("Transport", (asked) => (
  <Section name="transport" asked={asked} pages={pages} nameOf={nameOf} offered={offered} />
));
