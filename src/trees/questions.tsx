import { inLanguage } from "@/services/agreements";
import { useLang } from "@/services/context";
import { FaqAccordion } from "@/ui/faq";

/** In Polish until the city has translated them. */
export function Questions() {
  const language = useLang().lang.title;
  const questionsIn = (language: string) => inLanguage("statics", language)?.plant_trees_faq;
  return <FaqAccordion questions={questionsIn(language) ?? questionsIn("pl")} />;
}
