import type { Translator } from "@/i18n";
import { screen } from "@/ui/screen";
import { Section } from "@/ui/section";
import { offered, pages } from "./pages";

const nameOf = (page: number, t: Translator) => {
  const name = pages[page]?.name;
  return name && t.text(`menu.${name}`, "wastes");
};

/** The section about waste: how to sort it, when it is collected, and how to order a pickup. */
export default screen("Wastes", (asked) => (
  <Section name="wastes" asked={asked} pages={pages} nameOf={nameOf} offered={offered} />
));
