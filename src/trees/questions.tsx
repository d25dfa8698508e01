import { inLanguage } from "@/services/agreements";
import { useLang } from "@/services/context";
import { FaqAccordion } from "@/ui/faq";

export const Questions = () => (
  <FaqAccordion questions={inLanguage("statics", useLang().lang.title)?.plant_trees_faq} />
);
