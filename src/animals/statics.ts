import { inLanguage } from "@/services/agreements";
import { useLang } from "@/services/context";
import type { Id } from "@/services/values";
import type { FaqGroup } from "@/ui/faq";

interface Contact {
  title: string;
  location: string;
  phone: string;
  email: string;
  adopt_title: string;
  adopt: string[];
  map_title: string;
  lat: Id;
  lng: Id;
}

interface Statics {
  animals_faq: readonly FaqGroup[];
  animals_privacy_faq: readonly FaqGroup[];
  animals_contact: Contact;
}

export function useStatic<Name extends keyof Statics>(name: Name): Statics[Name] | undefined {
  const language = useLang().lang.title;
  return inLanguage("statics", language)[name];
}
