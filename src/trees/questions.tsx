import { useFixedText } from "@/services/fixed-text";
import { FaqAccordion, faq } from "@/ui/faq";

export const Questions = () => <FaqAccordion questions={useFixedText("plant_trees_faq", faq)} />;
