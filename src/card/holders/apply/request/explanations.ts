import { inLanguage } from "@/services/agreements";
import type { TextReaderParameters } from "@/ui/TextReader";

type Name = "senior_plus" | "family_card" | "jtr_ticket" | "pit" | "children_citizen" | "map";

/**
 * A text of the city for applicants, for the route `TextReader`: in the language of the moment, or else in Polish.
 * Nothing when there is none. Without a `title` its own stands in the header too.
 */
export function explanation(
  name: Name,
  { title, isPlain }: { title?: string; isPlain?: boolean } = {},
): TextReaderParameters | undefined {
  const textIn = (language: string) => {
    const entry = inLanguage("statics", language)?.[`card_submit_request_${name}_app`];
    if (!entry) return;
    return { title: title ?? entry.title, innerTitle: entry.title, [isPlain ? "text" : "html"]: entry.html };
  };
  const polish = textIn("pl");
  return polish && { ...polish, getTranslatedContent: textIn };
}
