import type { Translator } from "@/i18n";

const WHATS_NEW = "Co nowego";

/**
 * The name of a category of news in the user's language; the city sends it in Polish. "Co nowego" gets a question mark.
 */
export function newsCategoryName(t: Translator, { name }: { name: string }): string {
  const translated = t.word("categories", name, "main");
  return translated === WHATS_NEW ? `${t.text("whatisnew", "main")}?` : translated;
}
