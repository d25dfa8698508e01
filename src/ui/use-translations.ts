import { useQuery } from "@tanstack/react-query";
import { useLang } from "@/services/context";
import { translateTexts } from "@/services/translation";
import { useMayAsk } from "./use-answer";

/**
 * Reads what the city writes in Polish only in the person's language, once the translator has answered. The texts come with
 * the words that mark them there, such as "wst_12".
 */
export function useTranslations(texts: Readonly<Record<string, string>>, language?: string) {
  const { title } = useLang().lang;
  const mayAsk = useMayAsk();
  const { data } = useQuery({
    queryKey: ["translations", title, texts],
    enabled: () => mayAsk() && title !== "pl" && Object.keys(texts).length > 0,
    staleTime: Number.POSITIVE_INFINITY,
    queryFn: async () => {
      const translated = await translateTexts(language ?? title, texts);
      // The next one who reads them asks anew.
      if (Object.keys(translated).length === 0) throw new Error("The translator has nothing to say");
      return new Map(Object.entries(texts).map(([tag, text]) => [text, translated[tag]]));
    },
  });
  return <Text extends string | undefined>(text: Text) => data?.get(text ?? "") ?? text;
}
