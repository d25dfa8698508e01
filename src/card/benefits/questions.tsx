import { useCommon } from "@/common";
import { inLanguage } from "@/services/agreements";
import { useLang } from "@/services/context";
import { FaqAccordion } from "@/ui/faq";

/** What people ask about the card, and the city's answers. */
export function CardQuestions() {
  const { lang } = useLang();
  return <FaqAccordion questions={useCommon(() => inLanguage("statics", lang.title)?.cards_faq_app)} />;
}
