import { useQuery } from "@tanstack/react-query";
import { useLang } from "@/services/context";
import { translateTexts } from "@/services/translation";
import { useMayAsk } from "@/ui/use-answer";
import type { Month } from "./calendar";

/** What the school has written itself, as far as it is shown. */
const writtenIn = (month: Month): string[] =>
  [
    ...month.SchoolFreeDays.map(({ Name }) => Name),
    ...month.HomeWorks.map(({ Content }) => Content),
    ...month.ParentTeacherConferences.flatMap(({ Name, Topic }) => [Name, Topic]),
  ].filter(Boolean);

/** Gives the school's texts in the person's language once they are translated, and until then as they are. */
export function useEventTexts(month: Month | null | undefined): (text: string) => string {
  const { lang } = useLang();
  const mayAsk = useMayAsk();
  const texts = [...new Set(month ? writtenIn(month) : [])];
  const { data } = useQuery({
    queryKey: ["school calendar", lang.title, texts],
    enabled: () => mayAsk() && lang.title !== "pl" && texts.length > 0,
    staleTime: Number.POSITIVE_INFINITY,
    queryFn: async () => {
      const tagged = Object.fromEntries(texts.map((text, place) => [`ev_${place}`, text]));
      const found: Partial<Record<string, string>> = await translateTexts(lang.title, tagged);
      if (Object.keys(found).length === 0) throw new Error("The translator has nothing to say");
      return new Map(texts.map((text, place) => [text, found[`ev_${place}`] ?? text]));
    },
  });
  return (text) => data?.get(text) ?? text;
}
