import type { Translator } from "@/i18n";

const WHATS_NEW = "Co nowego";

/** What the person reads for a category of news, which the city names in Polish. One of them is a question. */
export function newsCategoryName(t: Translator, { name }: { name: string }): string {
  const translated = t.word("categories", name, "main");
  return translated === WHATS_NEW ? `${t.text("whatisnew", "main")}?` : translated;
}
