import { useEffect, useMemo, useSyncExternalStore } from "react";
import { useLang } from "@/services/context";
import { sleep } from "@/services/http";
import { onSession } from "@/services/session";
import { translateTexts } from "@/services/translation";
import { Changes } from "@/ui/changes";
import { useScreen } from "@/ui/screen/use-screen";
import { isText } from "./records";

/** Texts that come so many milliseconds after each other are translated together. */
const MOMENT = 100;

/** What schools have written in Polish, in another language. One request at a time asks for all that is wanted. */
class Translations {
  private readonly changes = new Changes();
  private readonly wanted = new Set<string>();
  private isAsking = false;
  known: ReadonlyMap<string, string> = new Map();
  subscribe = this.changes.subscribe;

  constructor(private readonly lang: string) {}

  async want(texts: readonly string[]) {
    for (const text of texts) this.wanted.add(text);
    if (this.isAsking) return;
    this.isAsking = true;
    while (this.wanted.size > 0) {
      await sleep(MOMENT);
      await this.ask([...this.wanted]);
    }
    this.isAsking = false;
  }

  private async ask(texts: readonly string[]) {
    const tagged = Object.fromEntries(texts.map((text, place) => [`t_${place}`, text]));
    const found: Partial<Record<string, string>> = await translateTexts(this.lang, tagged);
    const known = new Map(this.known);
    texts.forEach((text, place) => {
      this.wanted.delete(text);
      const translation = found[`t_${place}`];
      if (translation) known.set(text, translation);
    });
    if (known.size === this.known.size) return;
    this.known = known;
    this.changes.announce();
  }
}

const languages = new Map<string, Translations>();
onSession("ends", () => languages.clear());

function translationsInto(lang: string) {
  const translations = languages.get(lang) ?? new Translations(lang);
  languages.set(lang, translations);
  return translations;
}

/** Stands in no text. */
const BETWEEN = "\0";

/** The person's language for what the school has written in Polish: all translations that are known, soon these too. */
export function useTranslations(texts: readonly string[]): ReadonlyMap<string, string> {
  const { title: lang } = useLang().lang;
  const { isInFront } = useScreen();
  const translations = translationsInto(lang);
  const known = useSyncExternalStore(translations.subscribe, () => translations.known);
  const missing = lang === "pl" ? [] : texts.filter((text) => text && !known.has(text));
  const wanted = missing.join(BETWEEN);
  useEffect(() => {
    if (wanted && isInFront) translations.want(wanted.split(BETWEEN));
  }, [translations, wanted, isInFront]);
  return known;
}

type Row = Record<string, unknown>;

/** The same rows with a translation beside each text, as `Topic_ua` beside `Topic`. */
export function useTranslatedRows<Answer>(answer: Answer, fields: readonly string[] = []): Answer {
  const { title: lang } = useLang().lang;
  const rows: readonly Row[] = Array.isArray(answer) && lang !== "pl" ? answer : [];
  const known = useTranslations(rows.flatMap((row) => fields.map((field) => row[field]).filter(isText)));
  return useMemo(() => {
    if (known.size === 0 || !Array.isArray(answer)) return answer;
    const translated = (row: Row) =>
      fields.map((field) => [`${field}_${lang}`, known.get(row[field] as string)]);
    return answer.map((row) => ({ ...row, ...Object.fromEntries(translated(row)) })) as Answer;
  }, [answer, known, fields, lang]);
}
