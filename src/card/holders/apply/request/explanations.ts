import { fixedText, page } from "@/services/fixed-text";
import type { TextReaderParameters } from "@/ui/TextReader";

type Name = "senior_plus" | "family_card" | "jtr_ticket" | "pit" | "children_citizen" | "map";

/**
 * One of the city's texts for applicants, as parameters for the route `TextReader`: in the current language, else in
 * Polish; `undefined` if there is none. Without a `title`, the text's own title also stands in the header.
 */
export function explanation(
  name: Name,
  { title, isPlain }: { title?: string; isPlain?: boolean } = {},
): TextReaderParameters | undefined {
  const textIn = (language: string) => {
    const entry = fixedText(`card_submit_request_${name}_app`, language, page);
    if (!entry) return;
    return { title: title ?? entry.title, innerTitle: entry.title, [isPlain ? "text" : "html"]: entry.html };
  };
  const polish = textIn("pl");
  return polish && { ...polish, getTranslatedContent: textIn };
}
