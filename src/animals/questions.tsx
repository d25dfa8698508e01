import { FaqAccordion } from "@/ui/faq";
import { useStatic } from "./statics";

/** The rules of virtual adoption are one group among the questions. */
const RULES = 2;

export const Questions = () => <FaqAccordion questions={useStatic("animals_faq")} />;

export const AdoptionRules = () => (
  <FaqAccordion questions={useStatic("animals_faq")?.slice(RULES, RULES + 1)} mode="article" />
);

export const PrivacyPolicy = () => (
  <FaqAccordion questions={useStatic("animals_privacy_faq")} mode="article" />
);
