import { useCallback, useEffect, useSyncExternalStore } from "react";
import { useLang } from "@/services/context";
import { onSession } from "@/services/session";
import { translateTexts } from "@/services/translation";
import { Changes } from "../changes";
import { useIsInFront } from "../screen/use-screen";

/** Polish texts in another language. One request at a time asks for all that is wanted. */
class Translations {
  private readonly changes = new Changes();
  private readonly wanted = new Set<string>();
  private asking?: Promise<void>;
  known: ReadonlyMap<string, string> = new Map();
  subscribe = this.changes.subscribe;

  constructor(private readonly language: string) {}

  want(texts: readonly string[]) {
    for (const text of texts) this.wanted.add(text);
    this.asking ??= this.askAll();
  }

  private async askAll() {
    // Other parts of the page ask in the same moment: all of it goes in one request.
    await Promise.resolve();
    while (this.wanted.size > 0) await this.ask([...this.wanted]);
    this.asking = undefined;
  }

  private async ask(texts: readonly string[]) {
    const tagged = Object.fromEntries(texts.map((text, place) => [`t_${place}`, text]));
    const found: Partial<Record<string, string>> = await translateTexts(this.language, tagged);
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

function translationsInto(language: string) {
  const translations = languages.get(language) ?? new Translations(language);
  languages.set(language, translations);
  return translations;
}

/** Parts the texts in a key: no text contains it. */
const BETWEEN = "\0";

/**
 * Reads Polish texts in the app's language. Until their translations have come, it reads them in Polish:
 *
 *     const read = useTranslations(lessons.map(({ topic }) => topic));
 *     <Text>{read(lesson.topic)}</Text>
 *
 * A text that came back without a translation is asked for again by the next component that shows it.
 */
export function useTranslations(texts: readonly (string | undefined)[], language?: string) {
  const { title } = useLang().lang;
  const isInFront = useIsInFront();
  const translations = translationsInto(language ?? title);
  const known = useSyncExternalStore(translations.subscribe, () => translations.known);
  const missing = title === "pl" ? [] : texts.filter((text) => text && !known.has(text));
  const wanted = missing.join(BETWEEN);
  useEffect(() => {
    if (wanted && isInFront) translations.want(wanted.split(BETWEEN));
  }, [translations, wanted, isInFront]);
  return useCallback(
    <Text extends string | undefined>(text: Text) =>
      ((title !== "pl" && known.get(text ?? "")) || text) as Text,
    [known, title],
  );
}
