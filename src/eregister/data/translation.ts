import { keepPreviousData, useQuery } from "@tanstack/react-query";
import { useMemo } from "react";
import { useLang } from "@/services/context";
import { translateTexts } from "@/services/translation";
import { useMayAsk } from "@/ui/use-answer";
import { isText } from "./records";

const none: ReadonlyMap<string, string> = new Map();

/** What the school has written in Polish, in the person's language as soon as it is translated. */
export function useTranslations(texts: readonly string[]): ReadonlyMap<string, string> {
  const { lang } = useLang();
  const mayAsk = useMayAsk();
  const wanted = lang.title === "pl" ? [] : [...new Set(texts)];
  const { data = none } = useQuery({
    queryKey: ["school texts", lang.title, wanted],
    enabled: () => mayAsk() && wanted.length > 0,
    staleTime: Number.POSITIVE_INFINITY,
    placeholderData: keepPreviousData,
    queryFn: async () => {
      const tagged = Object.fromEntries(wanted.map((text, place) => [`ev_${place}`, text]));
      const found: Partial<Record<string, string>> = await translateTexts(lang.title, tagged);
      if (Object.keys(found).length === 0) throw new Error("The translator has nothing to say");
      return new Map(wanted.map((text, place) => [text, found[`ev_${place}`] ?? text]));
    },
  });
  return data;
}

type Row = Record<string, unknown>;

/** The same rows with a translation beside each text, as `Topic_ua` beside `Topic`. */
export function useTranslatedRows<Answer>(answer: Answer, fields: readonly string[] = []): Answer {
  const { title: lang } = useLang().lang;
  const rows: readonly Row[] = Array.isArray(answer) && lang !== "pl" ? answer : [];
  const translations = useTranslations(
    rows.flatMap((row) => fields.map((field) => row[field]).filter(isText)),
  );
  return useMemo(() => {
    if (translations.size === 0 || !Array.isArray(answer)) return answer;
    const translated = (row: Row) =>
      fields.map((field) => [`${field}_${lang}`, translations.get(row[field] as string)]);
    return answer.map((row) => ({ ...row, ...Object.fromEntries(translated(row)) })) as Answer;
  }, [answer, translations, fields, lang]);
}
