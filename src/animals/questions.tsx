import { useFixedText } from "@/services/fixed-text";
import { FaqAccordion, faq } from "@/ui/faq";

/** The index of the group with the rules of virtual adoption. */
const RULES = 2;

export const Questions = () => <FaqAccordion questions={useFixedText("animals_faq", faq)} />;

export const AdoptionRules = () => (
  <FaqAccordion questions={useFixedText("animals_faq", faq)?.slice(RULES, RULES + 1)} mode="article" />
);

export const PrivacyPolicy = () => (
  <FaqAccordion questions={useFixedText("animals_privacy_faq", faq)} mode="article" />
);
