import { useMemo } from "react";
import { useLang } from "@/services/context";
import { useTranslations } from "@/ui/answer/use-translations";
import { isText } from "./records";

type Row = Record<string, unknown>;

/** Adds a translation beside each text, such as `Topic_ua` beside `Topic`. */
export function useTranslatedRows<Answer>(answer: Answer, fields: readonly string[] = []): Answer {
  const { title: lang } = useLang().lang;
  const rows: readonly Row[] = Array.isArray(answer) && lang !== "pl" ? answer : [];
  const read = useTranslations(rows.flatMap((row) => fields.map((field) => row[field]).filter(isText)));
  return useMemo(() => {
    if (lang === "pl" || fields.length === 0 || !Array.isArray(answer)) return answer;
    const translated = (row: Row) =>
      fields.map((field) => [`${field}_${lang}`, read(row[field] as string | undefined)]);
    return answer.map((row) => ({ ...row, ...Object.fromEntries(translated(row)) })) as Answer;
  }, [answer, read, fields, lang]);
}
