import { useCommon } from "@/common";
import { inLanguage } from "@/services/agreements";
import { useLang } from "@/services/context";
import { FaqAccordion } from "@/ui/faq";

/** Questions and answers about the card. */
export function CardQuestions() {
  const { lang } = useLang();
  return <FaqAccordion questions={useCommon(() => inLanguage("statics", lang.title)?.cards_faq_app)} />;
}
