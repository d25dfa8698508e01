import { inLanguage } from "@/services/agreements";
import { useLang } from "@/services/context";
import { FaqAccordion } from "@/ui/faq";

export function Questions() {
  const language = useLang().lang.title;
  return <FaqAccordion questions={inLanguage("statics", language).plant_trees_faq} />;
}
