import { useFixedText } from "@/services/fixed-text";
import { FaqAccordion, faq } from "@/ui/faq";

/** Questions and answers about the card. */
export const CardQuestions = () => <FaqAccordion questions={useFixedText("cards_faq_app", faq)} />;
