import { FaqAccordion } from "@/ui/faq";
import { useStatic } from "./statics";

/** The index of the group with the rules of virtual adoption. */
const RULES = 2;

export const Questions = () => <FaqAccordion questions={useStatic("animals_faq")} />;

export const AdoptionRules = () => (
  <FaqAccordion questions={useStatic("animals_faq")?.slice(RULES, RULES + 1)} mode="article" />
);

export const PrivacyPolicy = () => (
  <FaqAccordion questions={useStatic("animals_privacy_faq")} mode="article" />
);
